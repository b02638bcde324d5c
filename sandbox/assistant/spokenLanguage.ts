import type { Language } from '../../src/services/member/session';
import { wordsIn } from '../care/search/spelling';
import { en } from '../texts/en/en';
import { es } from '../texts/es/es';

/** How often each word occurs in the app's texts, without their keys, which are English in both languages. */
function timesSaid(texts: object) {
  const times = new Map<string, number>();
  for (const word of wordsIn(JSON.stringify(texts).replace(/"\w+":/g, ' ')))
    times.set(word, (times.get(word) ?? 0) + 1);
  return times;
}

let said: Readonly<Record<Language, ReadonlyMap<string, number>>> | undefined;

/** Fewer words aren't enough to be sure: they may be a name, such as that of a town. */
export const SEVERAL = 3;

/**
 * The language in which somebody writes, whatever the app is set to: people in danger use their own. Without a
 * sign of danger, it takes `SEVERAL` words to be sure.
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
