import { likeness, soughtWords, wordsIn } from './spelling';

/** A text to find an entry by, and how much it tells about it: its name more than what it is near to. */
export type Clue = readonly [text: string, weight: number];

export interface Hit<Entry> {
  entry: Entry;
  score: number;
}

/** Who comes so far behind the best was found by chance. */
const FAR_BEHIND = 0.6;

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
 * one, but not half of them.
 */
export function wordIndex<Entry>(entries: readonly Entry[], cluesOf: (entry: Entry) => readonly Clue[]) {
  let made: ReturnType<typeof collect<Entry>> | undefined;
  /** Made when somebody first searches: most runs of the sandbox never do. */
  const clues = () => {
    made ??= collect(entries, cluesOf);
    return made;
  };

  function scoresFor(typed: string): Map<number, number> {
    const scores = new Map<number, number>();
    for (const [word, places] of clues()) {
      const like = likeness(typed, word);
      if (like === 0) continue;
      for (const [place, weight] of places)
        scores.set(place, Math.max(like * weight, scores.get(place) ?? 0));
    }
    return scores;
  }

  return (text: string): Hit<Entry>[] => {
    const typed = soughtWords(text);
    const found = new Map<number, { score: number; words: number }>();
    for (const scores of typed.map(scoresFor))
      for (const [place, score] of scores) {
        const { score: sum, words } = found.get(place) ?? { score: 0, words: 0 };
        found.set(place, { score: sum + score, words: words + 1 });
      }
    const hits = [...found]
      .filter(([, { words }]) => words * 2 > typed.length)
      .map(([place, { score, words }]) => ({ place, score: (score * words) / typed.length ** 2 }))
      .sort((one, other) => other.score - one.score || one.place - other.place);
    const least = (hits[0]?.score ?? 0) * FAR_BEHIND;
    return hits.flatMap(({ place, score }) => {
      const entry = entries[place];
      return entry === undefined || score < least ? [] : { entry, score };
    });
  };
}
