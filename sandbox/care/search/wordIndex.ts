import { likeness, readingsOf, surelyMeant, tellingWords, wordsIn } from './spelling';

/**
 * A text to find an entry by, and how much it tells about it: its name more than what it is near to. One that counts as a
 * whole says nothing by one of its words: who writes "hearing aid" hears no voices.
 */
export type Clue = readonly [text: string, weight: number, counts?: 'as a whole'];

export interface Hit<Entry> {
  entry: Entry;
  score: number;
}

/** Who comes so far behind the best was found by chance. */
const FAR_BEHIND = 0.6;

/** A word that tells enough alone: hardly changed, and hardly unfinished. */
const CLEAR = 0.9;

interface Phrase {
  words: readonly string[];
  place: number;
  weight: number;
}

const raise = (scores: Map<number, number>, place: number, score: number) =>
  scores.set(place, Math.max(score, scores.get(place) ?? 0));

/**
 * By word: the places of the entries that it tells of, and how much. Beside them what counts as a whole, and the places
 * that are called just so.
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
          raise(places, place, weight);
          words.set(word, places);
        }
    }
  });
  return { words, phrases, called };
}

/**
 * Finds entries by words that are typed badly or not yet to their end. Every word counts; an entry may lack
 * one, but not half of them. In a sentence that no entry fits, one clear word will do.
 */
export function wordIndex<Entry>(entries: readonly Entry[], cluesOf: (entry: Entry) => readonly Clue[]) {
  let made: ReturnType<typeof collect<Entry>> | undefined;
  /** Made when somebody first searches: most runs of the sandbox never do. */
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

  /** Adds what whole phrases tell to the scores of the words that they consist of. */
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
    const called = clues().called.get(typed.join(' '));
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
