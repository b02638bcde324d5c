import { exec } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { cp, mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { installPackages } from './prepare.mjs';

const FEATURES = readdirSync('src/features');
const [feature = ''] = process.argv.slice(2);
if (feature && !FEATURES.includes(feature)) {
  console.error(`There is no feature "${feature}". There are ${FEATURES.join(', ')}.`);
  process.exit(1);
}

// `proof` is what a command prints if it had something to check: an empty run must not count as success.
const CODE = [
  { name: 'Types', command: 'tsc -p .' },
  { name: 'Lint and format', command: 'biome check --error-on-warnings' },
  { name: 'Import directions', command: 'depcruise index.ts src sandbox', proof: /[1-9]\d* modules/ },
];
// All tests run on the next New Year's morning, in a time zone where the day starts early: in another year
// than the one in which they were written, on a holiday, and before any care in that year. So a test that
// would fail on some later day fails now. Only the test of all demo data and the journeys use today.
const NEW_YEAR = { CLOCK: `${new Date().getFullYear() + 1}-01-01T09:00`, TZ: 'Pacific/Auckland' };
const tests = (name, files, settings = NEW_YEAR) => ({
  name,
  command: `jest --silent ${files}`,
  proof: /^Tests:.*[1-9]\d* passed/m,
  settings,
});
// These run one at a time, and compile what all tests load. In parallel, each test would compile it again.
const TESTS = [
  tests('Tests of the home', '--maxWorkers=1 features/home/'),
  tests('Other tests', '--maxWorkers=100% "^(?!.*features/home/)"'),
];
/** Seconds, for what is forgotten most often in a new feature: texts, and who may change what. */
const RULES = tests(
  'Rules for all features',
  'app/allSlices app/everyWrite sandbox/rights sandbox/post/tellOfHelp sandbox/texts/',
);
const TODAY = tests('Demo data of today', '--maxWorkers=1 sandbox/truth', {});
const BROWSER = { name: 'Bundle for browsers', command: 'npm run build' };
const JOURNEYS = { name: 'Journeys', command: `npm run journeys -- ${feature}`, proof: /^ℹ pass [1-9]/m };
const PHONES = [
  {
    name: 'Bundles for Android and iOS',
    command: 'expo export --platform android --platform ios --output-dir .expo/phones --max-workers=2',
    // A release needs the address of its back ends. These bundles never reach a phone.
    settings: { EXPO_PUBLIC_SERVER: 'https://members.example.com' },
  },
  { name: 'Native projects', command: 'node scripts/nativeProjects.mjs', inCopy: true },
];

const hasJourneys = readdirSync('e2e').some(name => name.endsWith('.test.ts') && name.includes(feature));
const ROUNDS = feature
  ? [[...CODE, tests('Tests', `features/${feature}/`), RULES, ...(hasJourneys ? [JOURNEYS] : [])]]
  : [
      [...CODE, BROWSER, ...PHONES, TODAY, TESTS],
      // They also measure waiting times, so nothing else may run at the same time.
      [JOURNEYS],
    ];

const PASSED = /^Tests:.* (\d+) passed|^ℹ pass (\d+)/m;
const FAILED = /^Tests:.* (\d+) failed|^ℹ fail (\d+)/m;
/** Names journeys that only failed in parallel with others, so that somebody can find out why. */
const AGAIN = /^Once more, alone: .*$/m;
const counted = (pattern, output) => Number(pattern.exec(output)?.slice(1).find(Boolean) ?? 0);

// More memory for new objects, most of which are soon discarded: clearing them took a tenth of the time.
const QUICK = { CI: '1', EXPO_OFFLINE: '1', NODE_OPTIONS: '--max-semi-space-size=64' };

const run = (command, { cwd, settings } = {}) =>
  new Promise(done => {
    const env = { ...process.env, ...QUICK, ...settings };
    exec(command, { cwd, env, maxBuffer: Infinity }, (error, out, faults) =>
      done({ error, output: out + faults }),
    );
  });

/** For commands that write files next to the code: they get a copy of it. */
async function runInCopy(command) {
  const copy = await mkdtemp(join(tmpdir(), 'app-'));
  const isCode = path => !/^(node_modules|dist|\.git|\.expo)$/.test(path);
  await cp('.', copy, { recursive: true, filter: isCode });
  await symlink(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
  const result = await run(command, { cwd: copy });
  await rm(copy, { recursive: true });
  return result;
}

async function check({ name, command, proof = /^/, inCopy, settings }) {
  const start = Date.now();
  const { error, output } = await (inCopy ? runInCopy(command) : run(command, { settings }));
  const isGood = !error && proof.test(output);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${isGood ? 'ok    ' : 'FAILED'} ${seconds.padStart(6)} s  ${name}`);
  if (!isGood) console.log(`\n> ${command}\n${output}`);
  else if (AGAIN.test(output)) console.log(`       ${AGAIN.exec(output)[0]}`);
  return { passed: counted(PASSED, output), failed: isGood ? 0 : counted(FAILED, output) || 1 };
}

installPackages();
console.log(`Checking ${feature || 'everything, and then the running app'}.`);
const results = [];
const checkInTurn = async checks => {
  for (const each of [checks].flat()) results.push(await check(each));
};
for (const checks of ROUNDS) await Promise.all(checks.map(checkInTurn));

const total = key => results.reduce((sum, result) => sum + result[key], 0);
console.log(`${total('passed')} passed, ${total('failed')} failed`);
process.exitCode = total('failed') ? 1 : 0;
