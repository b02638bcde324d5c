import type { CareProvider } from '../provider';
import { providers } from '../providers';
import { commonNames } from './commonNames';
import { categoriesFor, conditionsFor, proceduresFor, providersNamed, specialtiesFor } from './meanings';
import { isFiller, wordsIn } from './spelling';
import type { Hit } from './wordIndex';

const TITLES = new Set(wordsIn('dr dra drs doc doctor doctora md'));

/** Some surnames have two words, which some people write as one. */
function wordsOf({ person }: CareProvider) {
  const last = wordsIn(person?.last ?? '');
  return { first: wordsIn(person?.first ?? ''), last: last.length > 1 ? [...last, last.join('')] : last };
}

const LONGEST_NAME = 2;
/** "Doctor, help" isn't followed by a name. */
const BEFORE_NAMES = new Set(['dr', 'dra']);

const isNameWithTitle = ([title = '', ...words]: readonly string[]) =>
  BEFORE_NAMES.has(title) && words.length > 0 && words.length <= LONGEST_NAME && !words.some(isFiller);

let people: { provider: CareProvider; first: string[]; last: string[] }[] | undefined;

const named = new Set(wordsIn(commonNames));

/** Whether these are common names. Even if no doctor here has them, they don't mean an illness. */
export function isCommonName(text: string) {
  const words = wordsIn(text).filter(word => !TITLES.has(word));
  return words.length > 0 && words.every(word => named.has(word));
}

interface Named {
  people: CareProvider[];
  /** Whether the words contain a surname, not only first names. */
  bySurname: boolean;
  /** Somebody who only writes "Dr. Dang" is looking for a person. */
  hasTitle: boolean;
}

/** "R. Okafor" */
const isInitial = (word: string, [first = '']: readonly string[]) =>
  word.length === 1 && first.startsWith(word);

/** Everybody with exactly this name, in any order, with or without title, accents or first name. */
export function peopleCalled(text: string): Named {
  people ??= providers.filter(({ person }) => person).map(provider => ({ provider, ...wordsOf(provider) }));
  const all = wordsIn(text);
  const words = all.filter(word => !TITLES.has(word));
  const called = people.filter(
    ({ first, last }) =>
      words.length > 0 &&
      words.every(word => first.includes(word) || last.includes(word) || isInitial(word, first)),
  );
  const bySurname = called.filter(({ last }) => words.some(word => last.includes(word)));
  return {
    people: (bySurname.length > 0 ? bySurname : called).map(({ provider }) => provider),
    bySurname: bySurname.length > 0,
    hasTitle: isNameWithTitle(all),
  };
}

/** Less similar names are accidental. */
const LIKE_A_NAME = 0.55;

/** "Is Dr. Okafor in my network?" asks about the person named after the title. */
function afterTitle(text: string): CareProvider[] {
  const words = wordsIn(text);
  const [surname = ''] = words.slice(words.findIndex(word => TITLES.has(word)) + 1);
  const { people, bySurname } = peopleCalled(surname);
  return bySurname && words.some(word => TITLES.has(word)) ? people : [];
}

/** Everybody whom the text may mean, and how likely that is. People with exactly this name exclude all others. */
export function peopleMeant(text: string): Hit<CareProvider>[] {
  const { people, bySurname } = peopleCalled(text);
  const like = bySurname ? [] : providersNamed(text).filter(({ score }) => score >= LIKE_A_NAME);
  if (like.length > 0) return like;
  return (bySurname ? people : afterTitle(text)).map(entry => ({ entry, score: 1 }));
}

const scoreOf = (hits: readonly Hit<unknown>[]) => hits[0]?.score ?? 0;

const MEANINGS = [specialtiesFor, categoriesFor, conditionsFor, proceduresFor];

/** How clearly words must mean care if they are also a common name, or come after a title. */
const BESIDE_A_NAME = 0.9;
const AFTER_A_TITLE = 0.8;

/**
 * Whether somebody is looking for a person, not for care: by an exact name, or by a similar one if the words have no
 * clearer meaning. After a title, only words with a clear meaning aren't a name: "Dr. Knee".
 */
export function isName(text: string) {
  const { people, bySurname, hasTitle } = peopleCalled(text);
  if (bySurname && hasTitle) return true;
  const meaning = Math.max(...MEANINGS.map(find => scoreOf(find(text))));
  if (people.length > 0 || isCommonName(text)) return meaning < BESIDE_A_NAME;
  return hasTitle ? meaning < AFTER_A_TITLE : scoreOf(providersNamed(text)) > meaning;
}
