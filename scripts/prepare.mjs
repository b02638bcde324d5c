import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

function run(command, failure, stdio = 'inherit') {
  const { status, stdout, stderr } = spawnSync(command, { stdio, shell: true, maxBuffer: Infinity });
  if (status === 0) return;
  console.error(`${stdout ?? ''}${stderr ?? ''}${failure}`);
  process.exit(1);
}

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

function areInstalled() {
  // npm writes this file last, so an incomplete installation doesn't count.
  const there = read('node_modules/.package-lock.json')?.packages;
  const { '': _app, ...wanted } = read('package-lock.json').packages;
  return (
    there &&
    Object.entries(wanted).every(
      // Some optional packages are only for other kinds of computers.
      ([path, { integrity, optional }]) => optional || there[path]?.integrity === integrity,
    )
  );
}

/** Installs the packages of package-lock.json, unless they are already there. */
export function installPackages() {
  if (areInstalled()) return;
  console.log('Installing packages: about a minute, now and whenever they change.');
  run('npm ci --no-audit --no-fund --loglevel=error', 'The packages could not be installed.');
}

/** The files from which the browser app is built. */
const PARTS =
  /^(src|assets|scripts|index\.ts|app\.json|app\.config\.js|metro\.config\.js|package-lock\.json|\.env.*)$/;
/** Stores the settings with which dist/ was built. */
const NOTE = '.expo/built-with.json';

const settings = () =>
  Object.fromEntries(
    Object.entries(process.env)
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .sort(),
  );

/** Writes the browser app to dist/. */
export function buildApp() {
  console.log('Building the browser app, in about half a minute.');
  run(
    'npx expo export --platform web && node scripts/browserApp/finishPage.mjs',
    'The browser app could not be built.',
    // Otherwise, it lists hundreds of files.
    'pipe',
  );
  mkdirSync(dirname(NOTE), { recursive: true });
  writeFileSync(NOTE, JSON.stringify(settings()));
}

/** Includes the folder's own time, which changes when a file is removed. */
function changedAt(path) {
  const own = statSync(path, { throwIfNoEntry: false });
  if (!own?.isDirectory()) return own?.mtimeMs ?? 0;
  return Math.max(own.mtimeMs, ...readdirSync(path).map(name => changedAt(join(path, name))));
}

/** Builds the browser app if dist/ is missing, outdated or built with other settings. */
export function buildAppWhenChanged() {
  const parts = readdirSync('.').filter(name => PARTS.test(name));
  const isNewest = changedAt('dist/index.html') >= Math.max(...parts.map(changedAt));
  if (!isNewest || JSON.stringify(read(NOTE)) !== JSON.stringify(settings())) buildApp();
}
