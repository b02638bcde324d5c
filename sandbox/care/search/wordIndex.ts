import { isAside, likeness, readingsOf, surelyMeant, tellingWords, wordsIn } from './spelling';

/**
 * A text by which an entry is found, and how much it says about it: names count more than related words. A clue that
 * counts as a whole isn't found by a single word, so "hearing aid" doesn't find "hearing voices".
 */
export type Clue = readonly [text: string, weight: number, counts?: 'as a whole'];

export interface Hit<Entry> {
  entry: Entry;
  score: number;
}

/** Results with such a small part of the best score are accidental. */
const FAR_BEHIND = 0.6;

/** How much of a clue's weight such words have. */
const ASIDE = 0.9;

/** How similar a word must be to count alone: nearly unchanged, and nearly finished. */
const CLEAR = 0.9;

interface Phrase {
  words: readonly string[];
  place: number;
  weight: number;
}

const raise = (scores: Map<number, number>, place: number, score: number) =>
  scores.set(place, Math.max(score, scores.get(place) ?? 0));

/**
 * Prepares the clues. `words` has the places of the entries that each word says something about, and how much.
 * `phrases` only count as a whole, and `called` has the places of the entries with exactly this name.
 */
function collect<Entry>(entries: readonly Entry[], cluesOf: (entry: Entry) => readonly Clue[]) {
  const words = new Map<string, Map<number, number>>();
  const phrases: Phrase[] = [];
  const called = new Map<string, Set<number>>();
  entries.forEach((entry, place) => {
    for (const [text, weight, counts] of cluesOf(entry)) {
      const whole = wordsIn(text).join(' ');
      called.set(whole, (called.get(whole) ?? new Set()).add(place));
      if (counts) phrases.push({ words: tellingWords(text), place, weight });
      else
        for (const word of wordsIn(text)) {
          const places = words.get(word) ?? new Map<number, number>();
          raise(places, place, isAside(word) ? ASIDE * weight : weight);
          words.set(word, places);
        }
    }
  });
  return { words, phrases, called };
}

/**
 * Finds entries, even if words are misspelt or unfinished. Every word counts: more than half of them must fit an entry.
 * If no entry fits a sentence, one clear word is enough.
 */
export function wordIndex<Entry>(entries: readonly Entry[], cluesOf: (entry: Entry) => readonly Clue[]) {
  let made: ReturnType<typeof collect<Entry>> | undefined;
  /** Only prepared for the first search, because the sandbox often runs without any. */
  const clues = () => {
    made ??= collect(entries, cluesOf);
    return made;
  };

  function scoresFor(typed: string, least: number): Map<number, number> {
    const scores = new Map<number, number>();
    for (const [word, places] of clues().words) {
      const like = likeness(typed, word);
      if (like === 0 || like < least) continue;
      for (const [place, weight] of places) raise(scores, place, like * weight);
    }
    return scores;
  }

  /** Adds what whole phrases say to the scores of their words. */
  function addPhrases(typed: readonly string[], scores: readonly Map<number, number>[]) {
    const likeTyped = new Map<string, readonly number[]>();
    const likes = (word: string) => {
      const known = likeTyped.get(word) ?? typed.map(one => surelyMeant(one, word));
      likeTyped.set(word, known);
      return known;
    };
    for (const { words, place, weight } of clues().phrases)
      if (words.every(word => likes(word).some(like => like > 0)))
        scores.forEach((ofWord, index) => {
          const like = Math.max(...words.map(word => likes(word)[index] ?? 0));
          if (like > 0) raise(ofWord, place, like * weight);
        });
  }

  function hitsFor(typed: readonly string[], isSentence = false): Hit<Entry>[] {
    const found = new Map<number, { score: number; words: number }>();
    const ofWords = typed.map(word => scoresFor(word, isSentence ? CLEAR : 0));
    addPhrases(typed, ofWords);
    for (const scores of ofWords)
      for (const [place, score] of scores) {
        const { score: sum, words } = found.get(place) ?? { score: 0, words: 0 };
        found.set(place, { score: sum + score, words: words + 1 });
      }
    const named = (words: readonly string[]) => clues().called.get(words.join(' '));
    const called = named(typed) ?? named(typed.filter(word => !isAside(word)));
    const isOther = ({ place }: { place: number }) => Number(!called?.has(place));
    const hits = [...found]
      .filter(([, { words }]) => isSentence || words * 2 > typed.length)
      .map(([place, { score, words }]) => ({ place, score: (score * words) / typed.length ** 2 }))
      .sort(
        (one, other) => other.score - one.score || isOther(one) - isOther(other) || one.place - other.place,
      );
    const least = (hits[0]?.score ?? 0) * FAR_BEHIND;
    return hits.flatMap(({ place, score }) => {
      const entry = entries[place];
      return entry === undefined || score < least ? [] : { entry, score };
    });
  }

  return (text: string): Hit<Entry>[] => {
    const readings = readingsOf(text);
    const hits = readings.map(typed => hitsFor(typed)).find(({ length }) => length > 0);
    return hits ?? hitsFor(readings.at(-1) ?? [], true);
  };
}
