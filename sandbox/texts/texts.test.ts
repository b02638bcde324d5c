/** @jest-environment node */
import { fill } from '../../src/texts/fill';
import { coveredMedicines } from '../documents/coveredMedicines';
import { medicareCategories } from '../members/benefits/categories';
import { navigationKeys, navigationOf } from '../members/navigation';
import { everydayWords } from './everydayWords';
import { texts } from './texts';

/**
 * Walks nested texts and gives each leaf with its path. `{ a: { b: 'x' } }` gives `[' a b', 'x']`,
 * with a blank before each key. Arrays are walked too, with their indexes as keys.
 */
const wordsIn = (part: unknown, name = ''): [name: string, text: string][] =>
  typeof part === 'object' && part
    ? Object.entries(part).flatMap(([key, value]) => wordsIn(value, `${name} ${key}`))
    : [[name, String(part)]];

test('the second brand speaks in its own name only', () => {
  const { EXPO_PUBLIC_BRAND } = process.env;
  process.env.EXPO_PUBLIC_BRAND = 'pellar';
  // Modules required in here are loaded afresh and can see the brand set above. The `texts`
  // imported at the top were loaded before that.
  jest.isolateModules(() => {
    const words = wordsIn(require('./texts').texts).map(([, text]) => text);
    expect(words.filter(text => /vaska/i.test(text))).toEqual([]);
    // Without this, an empty list of words would also pass.
    expect(words).toContain('Pellar');
  });
  // A variable that wasn't set comes back as an empty string.
  process.env.EXPO_PUBLIC_BRAND = EXPO_PUBLIC_BRAND ?? '';
});

test('a new phone number of the plan is in every text', () => {
  jest.isolateModules(() => {
    const { phones }: typeof import('../../src/texts/phones') = require('../../src/texts/phones');
    const { number } = phones.memberServices;
    // The number has to change before `./texts` is required, because texts may take it in while
    // they load. Both modules come from the same isolated registry, so they share this `phones`
    // object.
    phones.memberServices.number = '1-800-555-0199';
    const words = wordsIn(require('./texts').texts).map(([, text]) => text);
    // A text that still has the old number has it written out instead of taking it from `phones`.
    expect(words.filter(text => text.includes(number))).toEqual([]);
  });
});

/**
 * Captures only the name of a place, without what follows a colon: `[day:short]` and `{day}` both
 * give "day".
 */
const PLACES = /[[{](\w+)(?::[^\]}]*)?[\]}]/g;
/**
 * A place that a text repeats counts once, so one language may name it more often than the other.
 */
const placesIn = (text: string) => [...new Set([...text.matchAll(PLACES)].map(([, place = '']) => place))];

/**
 * These places get the number 1, which brings out wrong plurals. The others get a time at one
 * o'clock, which brings out a wrong Spanish article.
 */
const AMOUNTS = /^(count|days|minutes|months|miles|points|total|allowed|age)$/;

/** The text as members read it, with an example for each placeholder: a time, or the number one. */
const said = (text: string) =>
  fill<string>(
    text,
    Object.fromEntries(placesIn(text).map(place => [place, AMOUNTS.test(place) ? 1 : '1:00 p. m.'])),
  );

test.each([
  ['has a second full stop', /(?<!\.)\.\.(?!\.)/],
  ['has a double blank', /\S {2,}\S/],
  ['has a place that nobody fills', /[[\]{}]/],
  ['says "1 days"', /(?<!Level )\b1 (?!is\b|más\b|mes\b)\p{L}+s\b/iu],
  ['says "a las 1:00"', /\blas 1:/],
])('no text %s', (_what, isWrong) => {
  // Checks the filled text, but a failure shows the path and the text with its places.
  expect(wordsIn(texts).filter(([, text]) => isWrong.test(said(text)))).toEqual([]);
});

/** See docs/words.md. */
test.each([
  ['en', /\bPCP\b|\b(un)?tick\b|\bcall(ed)? off\b|\bstands? (here|in|on)\b|\buntil when\b/i],
  [
    'es',
    /\b(importe|pulse|presione|visitas?|condiciones|ajustes|denunciar|a solas|hasta cuándo|hasta el \[day)\b|\bcuidador\b(?! o)/i,
  ],
] as const)('things have one name in %s', (language, others) => {
  // Web addresses may contain words that texts must avoid.
  const read = wordsIn(texts[language]).filter(([, text]) => !text.startsWith('https:'));
  expect(read.filter(([, text]) => others.test(text))).toEqual([]);
});

type Link = ReturnType<typeof navigationOf>[number];
/**
 * An item with a `subNav` gives only what is below it, not itself.
 */
const linksIn = (item: Pick<Link, 'key' | 'type' | 'subNav'>): (typeof item)[] =>
  item.subNav?.flatMap(linksIn) ?? [item];

test('each link of the home to a page of the app opens one', () => {
  const pages = navigationOf(true, 'en', {})
    .flatMap(linksIn)
    .flatMap(({ type, key }) => (type === 'link' ? [key] : []));
  // For "claims", add `key('claims')` to navigation.ts.
  const known = navigationKeys.keys.flatMap(({ mainKey, relativeKeys }) => [mainKey, ...relativeKeys]);
  // Shows that the walk found pages at all, as an empty list would pass the next line.
  expect(pages).toContain('claims');
  expect(pages.filter(page => !known.some(key => key === page))).toEqual([]);
});

/**
 * Unlike `linksIn`, this gives bare keys, and the test below doesn't filter them by type.
 */
const pagesIn = ({ key, subNav }: Pick<Link, 'key' | 'subNav'>): string[] =>
  subNav?.flatMap(pagesIn) ?? [key];

test.each(['en', 'es'] as const)('each link of the home says in %s what it is for', language => {
  const keys = navigationOf(true, language, {}).flatMap(pagesIn);
  // Lowers only the first letter: "FindCare" gives "findCareDesc".
  const noteOf = (key: string) => `${key.charAt(0).toLowerCase()}${key.slice(1)}Desc` as const;
  expect(keys).toContain('claims');
  // For "claims", add `claimsDesc` to destinations.ts in this language.
  expect(keys.filter(key => !texts[language].dashboard[noteOf(key)])).toEqual([]);
});

test('each text has the same places in both languages', () => {
  const places = (language: 'en' | 'es') =>
    wordsIn(texts[language]).flatMap(([name, text]) => placesIn(text).map(place => `${name}: ${place}`));
  // Sorted, because word order and the order of keys may differ between languages.
  expect(places('es').sort()).toEqual(places('en').sort());
});

test.each(['en', 'es'] as const)('what members say leads to something that the plan lists (%s)', language => {
  const names = medicareCategories
    .flatMap(({ name, groups }) => [name, ...groups.flatMap(({ benefits }) => benefits)])
    .map(name => name[language].toLowerCase());
  // A part of a name is enough, in capitals or not.
  const isListed = (planWord: string) => names.some(name => name.includes(planWord.toLowerCase()));
  expect(everydayWords[language].filter(({ planWord }) => !isListed(planWord))).toEqual([]);

  // Takes the names out of lines such as "Heart: one, two.": the part up to the last colon and
  // blank goes, then the final full stop, which leaves "one" and "two".
  const covered = coveredMedicines(language)
    .filter(line => line.includes(':'))
    .flatMap(line => line.replace(/^.*: |\.$/g, '').split(', '));
  const known = everydayWords[language].flatMap(({ words }) => words);
  // Fails if the lines change their form and the names can no longer be read from them.
  expect(covered.length).toBeGreaterThan(1);
  expect(covered.filter(medicine => !known.includes(medicine))).toEqual([]);
});
