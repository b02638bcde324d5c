import { like, singular } from './sameWord';
import { isAbout, tellingIn, weightOf } from './tellingWords';

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);
const mostOf = (numbers: readonly number[]) => Math.max(0, ...numbers);

export interface Match<Entry> {
  entry: Entry;
  /** From 0 to 1, which means that the text says exactly this. */
  score: number;
  /**
   * The text contains the whole example, whatever else it says, and the example is specific enough: "kids doctor" is,
   * "kids" isn't.
   */
  isWhole: boolean;
  /** The text says enough to be sure. One shared word in a sentence about something else doesn't count. */
  isMeant: boolean;
}

/** How much of the example the text must contain, and how much of the text must be about it. */
const ALL = 0.9;
const TOLD = 0.75;
const HALF = 0.5;
/** With two specific words in common, more of the text may be about other things. */
const THIRD = 0.33;
const TWO_WORDS = 1.6;
/** A word such as "deductible" has one meaning if at most this many entries use it. */
const FEW = 2;
const SHORTEST_WITH_ONE_MEANING = 6;
/** The weight of a word that is in no example, such as a name or a place: it hardly changes the question. */
const NEW = 0.5;
/** The weight of words that only occur in other examples of the same entry. */
const RELATED = 0.5;

/** Finds the examples that are most like somebody's words, in any order and with a typing error or two. */
export function examplesOf<Entry>(entries: readonly (readonly [Entry, asked: readonly string[]])[]) {
  const examples = entries.flatMap(([entry, asked]) =>
    asked.map(text => ({ entry, words: tellingIn(text).map(singular) })),
  );
  const users = new Map<string, Set<Entry>>();
  for (const { entry, words } of examples)
    for (const word of words) users.set(word, (users.get(word) ?? new Set()).add(entry));
  const hasOneMeaning = (word: string) =>
    word.length >= SHORTEST_WITH_ONE_MEANING && !isAbout(word) && (users.get(word)?.size ?? 0) <= FEW;

  /** All words of the examples that a typed word may stand for. */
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
