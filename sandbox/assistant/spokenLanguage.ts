import type { Language } from '../../src/services/member/session';
import { wordsIn } from '../care/search/spelling';
import { en } from '../texts/en/en';
import { es } from '../texts/es/es';

/** How often the app says each word. The names of its texts are English in either language. */
function timesSaid(texts: object) {
  const times = new Map<string, number>();
  for (const word of wordsIn(JSON.stringify(texts).replace(/"\w+":/g, ' ')))
    times.set(word, (times.get(word) ?? 0) + 1);
  return times;
}

let said: Readonly<Record<Language, ReadonlyMap<string, number>>> | undefined;

/** One or two words may be a name, such as that of a town. */
export const SEVERAL = 3;

/**
 * Somebody in danger writes in their own language, whatever the app is set to. What isn't understood tells its language
 * by `SEVERAL` words.
 */
export function spokenLanguage(text: string, otherwise: Language, fewest = 1): Language {
  said ??= { en: timesSaid(en), es: timesSaid(es) };
  const { en: english, es: spanish } = said;
  const leads = wordsIn(text).flatMap(word => {
    const [inEnglish, inSpanish] = [english.get(word) ?? 0, spanish.get(word) ?? 0];
    return word === 'no' || inEnglish === inSpanish ? [] : (inSpanish - inEnglish) / (inSpanish + inEnglish);
  });
  const lead = leads.reduce((sum, one) => sum + one, 0);
  const speaking = leads.filter(one => Math.sign(one) === Math.sign(lead) && Math.abs(one) > 0.5);
  return speaking.length < fewest ? otherwise : lead > 0 ? 'es' : 'en';
}
