import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec as Report } from 'node:test/reporters';
import { browserPath } from '../scripts/browser.mjs';
import { bundleSandbox } from '../scripts/bundleSandbox.mjs';
import { buildAppWhenChanged } from '../scripts/prepare.mjs';

// Runs the journeys, each file in a process with a sandbox of its own: npm run journeys [-- part of a file's name]
const [wanted = ''] = process.argv.slice(2);
const sizeOf = (file: string) => statSync(file).size;
const files = readdirSync('e2e')
  .filter(name => name.endsWith('.test.ts') && name.includes(wanted))
  .map(name => join('e2e', name))
  // The longest first, so that none is still under way when the others are done.
  .sort((one, other) => sizeOf(other) - sizeOf(one));

buildAppWhenChanged();
// Once for all files.
await bundleSandbox();
browserPath();
process.env.NODE_OPTIONS = '--import=tsx';
run({ files, concurrency: Math.max(2, availableParallelism() - 2) })
  .on('test:fail', () => {
    process.exitCode = 1;
  })
  .compose(new Report())
  .pipe(process.stdout);
