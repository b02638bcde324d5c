import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { registeredSlices } from '@/slices/registry';

const SOURCES = join(__dirname, '..');
const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.ts$/.test(file) && !file.startsWith('slices'))
  .map(file => join(SOURCES, file))
  .filter(file => /makeSlice\(/.test(readFileSync(file, 'utf8')));

test('the slices of all features get along with each other', () => {
  // Each says so itself when it loads, but no member opens all features in one visit.
  for (const file of files) require(file);
  expect(registeredSlices().size).toBeGreaterThanOrEqual(files.length);
});
