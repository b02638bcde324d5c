import { en } from '../../texts/en/en';
import { es } from '../../texts/es/es';
import { conditions } from '../conditions';
import { procedures } from '../procedures';
import { countries } from '../search/countries';
import { wordsIn } from '../search/spelling';
import { specialties } from '../specialties';

/** Everyday words that would otherwise count as typing errors: "traigo" isn't "trago". */
const EVERYDAY = 'traigo traer trajo nace nacen bathe bathes bathing';

let known: ReadonlySet<string> | undefined;

/** Whether the app or its search uses a word. Such words are no typing errors: "bills" doesn't mean "pills". */
export function isOrdinary(word: string) {
  known ??= new Set([
    ...countries,
    ...wordsIn(EVERYDAY),
    ...wordsIn(JSON.stringify([en, es, conditions, procedures, specialties])),
  ]);
  return known.has(word);
}
