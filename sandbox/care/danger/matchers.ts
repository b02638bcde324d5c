import { slips, slipsAllowed, slipsUnfinished, soundOf } from '../search/spelling';
import { business, kindsOfWords, priceAsked } from './kindsOfWords';
import { isOrdinary } from './ordinaryWords';

/**
 * These words must match exactly. They make a text look less urgent, so a typing error must never look like one of
 * them: "perdón" isn't "person".
 */
const businessWords = business.split(' ');
const isBusiness = (typed: string) =>
  businessWords.some(word => (word.endsWith('*') ? typed.startsWith(word.slice(0, -1)) : typed === word));

const named = new Set(kindsOfWords.flatMap(([, words]) => words));
/** "visiting" isn't a typing error either. */
const withoutEnding = (word: string) => word.replace(/(ing|ed|s)$/, '');
const isKnown = (typed: string) =>
  named.has(typed) || isBusiness(typed) || isOrdinary(typed) || isOrdinary(withoutEnding(typed));

/** Whether the word at this place fits, with the words after it if it takes several. */
export type Matcher = (typed: string, place: number, words: readonly string[]) => boolean;

const SHORTEST_WITH_SLIPS = 5;
/** Shorter words are spelled correctly, or mean something else. */
const SHORTEST_MISSPELT = 4;

/** "brth", as people write in a hurry. */
const hasNoVowels = (word: string) => word.length > 2 && !/[aeiou\d]/.test(word);
const withoutVowels = (word: string) => word.replace(/[aeiou]/g, '');

const ENDING = /(ing|ando|iendo|aron|ieron|arme|arse)$/;

/** Compares words without a shared ending: "crawling" isn't a misspelt "crowning". */
function slipsBetween(meant: string, typed: string, most: number) {
  const ending = ENDING.exec(typed)?.[0] ?? '';
  const length = meant.endsWith(ending) ? ending.length : 0;
  const [start, other] = [meant, typed].map(word => word.slice(0, word.length - length));
  return { count: slips(start ?? '', other ?? '', most), allowed: slipsAllowed(start?.length ?? 0) };
}

/** Matches whole words, or how they start: "respir*". */
function matcherFor(words: readonly string[]): Matcher {
  const whole = new Set(words.filter(word => !word.endsWith('*')));
  const starts = words.flatMap(word => (word.endsWith('*') ? word.slice(0, -1) : []));
  const isMeant = (typed: string) => {
    const most = Math.min(slipsAllowed(typed.length), 2);
    const mayBe = (meant: string) => meant.length >= SHORTEST_WITH_SLIPS && meant[0] === typed[0];
    const isNear = (meant: string) => {
      if (!mayBe(meant) || Math.abs(meant.length - typed.length) > most) return false;
      const { count, allowed } = slipsBetween(meant, typed, most);
      return count <= Math.min(most, allowed);
    };
    const beginsLike = (meant: string) =>
      mayBe(meant) && slipsUnfinished(meant, typed, most) <= Math.min(most, slipsAllowed(meant.length));
    return [...whole].some(isNear) || starts.some(beginsLike);
  };
  const [sounds, soundsOfStarts] = [new Set([...whole].map(soundOf)), starts.map(soundOf)];
  const isHeard = (sound: string) =>
    sounds.has(sound) || soundsOfStarts.some(start => start.length > 2 && sound.startsWith(start));
  const inShort = new Set([...whole, ...starts].map(withoutVowels));
  return typed =>
    whole.has(typed) ||
    starts.some(start => typed.startsWith(start)) ||
    (!isKnown(typed) &&
      ((hasNoVowels(typed) && inShort.has(typed)) ||
        (typed.length >= SHORTEST_MISSPELT && (isHeard(soundOf(typed)) || isMeant(typed)))));
}

const isNumber =
  (test: (value: number) => boolean): Matcher =>
  typed =>
    /^\d+$/.test(typed) && test(Number(typed));

const matchers = new Map<string, Matcher>([
  ...kindsOfWords.map(([kind, words]): [string, Matcher] => [kind, matcherFor(words)]),
  ['MANY', isNumber(value => value > 5)],
  ['HIGH_FEVER', isNumber(value => value === 40 || value === 41 || (value > 102 && value < 110))],
  ['FAST_PULSE', isNumber(value => value >= 130 && value <= 250)],
  ['HIGH_PRESSURE', isNumber(value => value >= 180 && value <= 260)],
  /** The end of the text. */
  ['.', typed => !typed],
  ['EXTREME', isNumber(value => value < 60 || value > 300)],
]);
/** Whether the text is about money, documents, appointments or the app. */
export const isAboutPlan = (words: readonly string[]) =>
  words.some(isBusiness) || priceAsked.test(words.join(' '));

export function matcherOf(part: string): Matcher {
  if (part.includes('-')) {
    const inOrder = part.split('-').map(matcherOf);
    return (_typed, place, words) =>
      inOrder.every((isMeant, next) => isMeant(words[place + next] ?? '', place + next, words));
  }
  const matcher = matchers.get(part);
  if (!matcher && part === part.toUpperCase() && !/^\d+$/.test(part))
    throw new Error(`No kind of words: ${part}`);
  return matcher ?? matcherFor([part]);
}

/** How many other words may be between those of a sign. */
const BETWEEN = 5;

/** Whether each part matches a different word, all of them near each other. */
export function fits(
  words: readonly string[],
  parts: readonly Matcher[],
  taken: readonly number[] = [],
): boolean {
  const [part, ...others] = parts;
  if (!part) return true;
  // Only looks nearby: in a long text, trying all words with all others would take minutes.
  const reach = taken.length + parts.length + BETWEEN;
  const from = Math.max(0, Math.max(...taken) - reach + 1);
  const to = Math.min(...taken) + reach;
  return words.slice(from, to).some((word, index) => {
    const place = from + index;
    return !taken.includes(place) && part(word, place, words) && fits(words, others, [...taken, place]);
  });
}
