import { likeness, readingsOf, wordsIn } from './spelling';

/** A text to find an entry by, and how much it tells about it: its name more than what it is near to. */
export type Clue = readonly [text: string, weight: number];

export interface Hit<Entry> {
  entry: Entry;
  score: number;
}

/** Who comes so far behind the best was found by chance. */
const FAR_BEHIND = 0.6;

/** A word that tells enough alone: hardly changed, and hardly unfinished. */
const CLEAR = 0.9;

/** By word: the places of the entries that it tells of, and how much. */
function collect<Entry>(entries: readonly Entry[], cluesOf: (entry: Entry) => readonly Clue[]) {
  const clues = new Map<string, Map<number, number>>();
  entries.forEach((entry, place) => {
    for (const [text, weight] of cluesOf(entry))
      for (const word of wordsIn(text)) {
        const places = clues.get(word) ?? new Map<number, number>();
        places.set(place, Math.max(weight, places.get(place) ?? 0));
        clues.set(word, places);
      }
  });
  return clues;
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
    for (const [word, places] of clues()) {
      const like = likeness(typed, word);
      if (like === 0 || like < least) continue;
      for (const [place, weight] of places)
        scores.set(place, Math.max(like * weight, scores.get(place) ?? 0));
    }
    return scores;
  }

  function hitsFor(typed: readonly string[], isSentence = false): Hit<Entry>[] {
    const found = new Map<number, { score: number; words: number }>();
    for (const scores of typed.map(word => scoresFor(word, isSentence ? CLEAR : 0)))
      for (const [place, score] of scores) {
        const { score: sum, words } = found.get(place) ?? { score: 0, words: 0 };
        found.set(place, { score: sum + score, words: words + 1 });
      }
    const hits = [...found]
      .filter(([, { words }]) => isSentence || words * 2 > typed.length)
      .map(([place, { score, words }]) => ({ place, score: (score * words) / typed.length ** 2 }))
      .sort((one, other) => other.score - one.score || one.place - other.place);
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
