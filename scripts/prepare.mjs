import { spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const changedAt = path => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

function run(command, failure) {
  const { status } = spawnSync(command, { stdio: 'inherit', shell: true });
  if (status === 0) return;
  console.error(failure);
  process.exit(1);
}

/** Installs what package-lock.json names, unless it is there already. */
export function installPackages() {
  // npm writes this file last, so a half-finished installation counts as none.
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing packages: about a minute, now and whenever they change.');
  run('npm ci --no-audit --no-fund --loglevel=error', 'The packages could not be installed.');
}

/** Writes the browser app to dist/. */
export function buildApp() {
  console.log('Building the browser app.');
  run('npx expo export --platform web && node scripts/finishPage.mjs', 'The browser app could not be built.');
}

/** Builds the browser app when dist/ is missing or older than the code. */
export function buildAppWhenChanged() {
  const code = readdirSync('src', { recursive: true }).map(path => join('src', path));
  const newest = Math.max(
    ...['index.ts', 'app.json', 'package-lock.json', 'public/signed-in.html', ...code].map(changedAt),
  );
  if (changedAt('dist/index.html') < newest) buildApp();
}
