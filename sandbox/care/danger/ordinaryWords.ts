import { en } from '../../texts/en/en';
import { es } from '../../texts/es/es';
import { conditions } from '../conditions';
import { procedures } from '../procedures';
import { countries } from '../search/countries';
import { wordsIn } from '../search/spelling';
import { specialties } from '../specialties';

/** What members say of everyday things, and would else pass for a slip: "traigo" is no "trago". */
const EVERYDAY = 'traigo traer trajo nace nacen';

let known: ReadonlySet<string> | undefined;

/** All that the app and its search say, in both languages: whoever types "bills" made no slip, and doesn't mean "pills". */
export function isOrdinary(word: string) {
  known ??= new Set([
    ...countries,
    ...wordsIn(EVERYDAY),
    ...wordsIn(JSON.stringify([en, es, conditions, procedures, specialties])),
  ]);
  return known.has(word);
}
