import { exec } from 'node:child_process';
import { cp, mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { installPackages } from './prepare.mjs';

// `proof` is what a command prints when it had something to check: an empty run must not count as a good one.
const TOGETHER = [
  { name: 'Types', command: 'tsc -p .' },
  { name: 'Lint and format', command: 'biome check --error-on-warnings' },
  { name: 'Import directions', command: 'depcruise index.ts src sandbox', proof: /[1-9]\d* modules/ },
  { name: 'Tests', command: 'jest --maxWorkers=4', proof: /^Tests:.*[1-9]\d* passed/m },
  {
    name: 'Bundles for browser, Android and iOS',
    command: 'expo export --max-workers=4 && node scripts/finishPage.mjs',
  },
  { name: 'Native projects', command: 'expo prebuild --no-install', inCopy: true },
];
const JOURNEYS = { name: 'Journeys', command: 'npm run journeys', proof: /^ℹ pass [1-9]/m };

const PASSED = /^Tests:.* (\d+) passed|^ℹ pass (\d+)/m;
const FAILED = /^Tests:.* (\d+) failed|^ℹ fail (\d+)/m;
const counted = (pattern, output) => Number(pattern.exec(output)?.slice(1).find(Boolean) ?? 0);

const run = (command, cwd) =>
  new Promise(done => {
    const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
    exec(command, { cwd, env, maxBuffer: Infinity }, (error, out, faults) =>
      done({ error, output: out + faults }),
    );
  });

/** Some commands write beside the code: they get a copy of it. */
async function runInCopy(command) {
  const copy = await mkdtemp(join(tmpdir(), 'app-'));
  const isCode = path => !/^(node_modules|dist|\.git|\.expo)$/.test(path);
  await cp('.', copy, { recursive: true, filter: isCode });
  await symlink(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
  const result = await run(command, copy);
  await rm(copy, { recursive: true });
  return result;
}

async function check({ name, command, proof = /^/, inCopy }) {
  const start = Date.now();
  const { error, output } = await (inCopy ? runInCopy : run)(command);
  const isGood = !error && proof.test(output);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${isGood ? 'ok    ' : 'FAILED'} ${seconds.padStart(6)} s  ${name}`);
  if (!isGood) console.log(`\n> ${command}\n${output}`);
  return { passed: counted(PASSED, output), failed: counted(FAILED, output) || Number(!isGood) };
}

installPackages();
console.log('Checking the code, all at once; then the journeys through the running app.');
const results = [...(await Promise.all(TOGETHER.map(check))), await check(JOURNEYS)];

const total = key => results.reduce((sum, result) => sum + result[key], 0);
console.log(`${total('passed')} passed, ${total('failed')} failed`);
process.exitCode = total('failed') ? 1 : 0;
