import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { actionType } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';

const SOURCES = join(__dirname, '..');
const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.ts$/.test(file) && !file.startsWith('slices'))
  .map(file => join(SOURCES, file))
  .filter(file => /makeSlice\(/.test(readFileSync(file, 'utf8')));

test('the slices of all features get along with each other', () => {
  // A name clash throws when a slice loads, but no member loads all features in one visit.
  for (const file of files) require(file);
  expect(registeredSlices().size).toBeGreaterThanOrEqual(files.length);
});

/** Handled by the root reducer, the start of the app and the prices of finding care. */
const ELSEWHERE = ['SLICE_JOINED', 'STARTUP', 'FIND_CARE_LOAD_COSTS'];

test('an action that is named by its text reaches a slice', () => {
  const known = new Set(
    [...registeredSlices().values()].flatMap(slice =>
      Object.values(Reflect.get(slice, 'actions') as Record<string, { type: string }>).map(
        ({ type }) => type,
      ),
    ),
  );
  const sources = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file) && !file.startsWith('slices'))
    .map(file => readFileSync(join(SOURCES, file), 'utf8'));
  const textsIn = (source: string, pattern: RegExp) =>
    [...source.matchAll(pattern)].map(([, text = '']) => text);
  const namedIn = (source: string) => [
    // A flow in the same file handles its action itself.
    ...(/\bflow\(/.test(source) ? [] : textsIn(source, /creatorOf(?:<[^()]*>)?\(\s*'([^']+)'/g)),
    // Action types that only one slice handles start with its name.
    ...textsIn(source, /(?<!\/\$\{)(?:actionType|requestOf)(?:<[^()]*>)?\(\s*'([^']+)'/g).map(actionType),
  ];
  const named = sources.flatMap(namedIn);
  expect(named.length).toBeGreaterThan(0);
  // `creatorOf` takes a type: 'GET_CLAIMS_REQUEST' for the creator `getClaimsRequest`.
  expect(named.filter(name => !known.has(name) && !ELSEWHERE.includes(name))).toEqual([]);
});
