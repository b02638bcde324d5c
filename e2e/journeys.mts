import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec as Report } from 'node:test/reporters';
import { browserPath } from '../scripts/browser.mjs';
import { bundleSandbox } from '../scripts/bundleSandbox.mjs';
import { buildAppWhenChanged } from '../scripts/prepare.mjs';

// Runs the journeys, each file in a process with its own sandbox: npm run journeys [-- part of a file's name]
const [wanted = ''] = process.argv.slice(2);
const sizeOf = (file: string) => statSync(file).size;
const names = readdirSync('e2e').filter(name => name.endsWith('.test.ts'));
const files = names
  .filter(name => name.includes(wanted))
  .map(name => join('e2e', name))
  // The longest first, so that none is still running when the others have finished.
  .sort((one, other) => sizeOf(other) - sizeOf(one));

if (!files.length) {
  console.error(
    `There are no journeys "${wanted}". There are ${names.join(', ').replaceAll('.test.ts', '')}.`,
  );
  process.exit(1);
}

buildAppWhenChanged();
// Shared by all files.
await bundleSandbox();
browserPath();
process.env.NODE_OPTIONS = '--import=tsx';

/** In milliseconds. A journey that waits for something that never comes would never end. */
const LONGEST = 8 * 60_000;

/** Resolves to the names of the journeys that passed and of those that failed. */
async function walk(concurrency: number, only: string[] = []) {
  const passed = new Set<string>();
  const failed = new Set<string>();
  const testNamePatterns = only.length ? only.map(name => `^${name.replace(/\W/g, '.')}$`) : undefined;
  const report = run({ files, concurrency, testNamePatterns, timeout: LONGEST })
    .on('test:pass', ({ name, skip }) => skip === undefined && passed.add(name))
    .on('test:fail', ({ name }) => failed.add(name))
    .compose(new Report());
  for await (const lines of report) process.stdout.write(lines);
  return { passed, failed: [...failed] };
}

const { failed } = await walk(Math.max(2, availableParallelism() - 2));
// A journey that only fails next to others met a busy computer. More than a few have met a real fault.
const again = failed.length <= 3 ? failed : [];
if (again.length) console.log(`Once more, alone: ${again.join('; ')}`);
const { passed } = again.length ? await walk(1, again) : { passed: new Set() };
process.exitCode = failed.every(name => passed.has(name)) ? 0 : 1;
