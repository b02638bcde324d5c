import { like, singular } from './sameWord';
import { isAbout, tellingIn, weightOf } from './tellingWords';

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);
const mostOf = (numbers: readonly number[]) => Math.max(0, ...numbers);

export interface Match<Entry> {
  entry: Entry;
  /** From 1, where the text says just this, to 0. */
  score: number;
  /** All of the example is there, whatever else is, and it names what is meant: "kids doctor" does, "kids" doesn't. */
  isWhole: boolean;
  /** Enough is said for it. One shared word in a sentence about something else is not. */
  isMeant: boolean;
}

/** So much of the example has to be there, and so much of the text has to be about it. */
const ALL = 0.9;
const TOLD = 0.75;
const HALF = 0.5;
/** With two telling words in common, it may say more besides. */
const THIRD = 0.33;
const TWO_WORDS = 1.6;
/** So few entries share a word that has hardly another meaning, such as "deductible". */
const FEW = 2;
const SHORTEST_WITH_ONE_MEANING = 6;
/** A name or a place that no example has hardly changes what is asked. */
const NEW = 0.5;
/** What other examples of the same entry say is about it too. */
const RELATED = 0.5;

/** Finds what somebody means by the examples that are most like their words, in any order and with a slip or two. */
export function examplesOf<Entry>(entries: readonly (readonly [Entry, asked: readonly string[]])[]) {
  const examples = entries.flatMap(([entry, asked]) =>
    asked.map(text => ({ entry, words: tellingIn(text).map(singular) })),
  );
  const users = new Map<string, Set<Entry>>();
  for (const { entry, words } of examples)
    for (const word of words) users.set(word, (users.get(word) ?? new Set()).add(entry));
  const hasOneMeaning = (word: string) =>
    word.length >= SHORTEST_WITH_ONE_MEANING && !isAbout(word) && (users.get(word)?.size ?? 0) <= FEW;

  /** Every word of the examples that a typed one may be. */
  function meaningsOf(typed: string) {
    const isKnown = users.has(singular(typed));
    const words = new Map<string, number>();
    const related = new Map<Entry, number>();
    for (const [word, itsUsers] of users) {
      const likeness = like(typed, word, isKnown);
      if (!likeness) continue;
      words.set(word, likeness);
      for (const entry of itsUsers) related.set(entry, Math.max(related.get(entry) ?? 0, likeness * RELATED));
    }
    return { words, related, weight: weightOf(singular(typed)) * (words.size ? 1 : NEW) };
  }

  return (text: string): Match<Entry>[] => {
    const typed = tellingIn(text).map(meaningsOf);
    const most = sumOf(typed.map(({ weight }) => weight));
    return examples.map(({ entry, words }) => {
      const found = sumOf(
        words.map(word => mostOf(typed.map(one => one.words.get(word) ?? 0)) * weightOf(word)),
      );
      const read = sumOf(
        typed.map(
          one =>
            mostOf([one.related.get(entry) ?? 0, ...words.map(word => one.words.get(word) ?? 0)]) *
            one.weight,
        ),
      );
      const [told, about] = [found / sumOf(words.map(weightOf)), read / most];
      return {
        entry,
        score: told * about,
        isWhole: told >= ALL && (words.length > 1 || !words.every(isAbout)),
        isMeant:
          told >= TOLD &&
          (about >= HALF || (about >= THIRD && (found >= TWO_WORDS || words.every(hasOneMeaning)))),
      };
    });
  };
}
