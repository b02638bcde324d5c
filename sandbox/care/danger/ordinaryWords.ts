import { en } from '../../texts/en/en';
import { es } from '../../texts/es/es';
import { wordsIn } from '../search/spelling';

let known: ReadonlySet<string> | undefined;

/** All that the app says, in both languages: whoever types "bills" made no slip, and doesn't mean "pills". */
export function isOrdinary(word: string) {
  known ??= new Set(wordsIn(JSON.stringify([en, es])));
  return known.has(word);
}
