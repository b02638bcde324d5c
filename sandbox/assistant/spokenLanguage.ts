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

/** Somebody in danger writes in their own language, whatever the app is set to. */
export function spokenLanguage(text: string, otherwise: Language): Language {
  said ??= { en: timesSaid(en), es: timesSaid(es) };
  const { en: english, es: spanish } = said;
  const lead = wordsIn(text).reduce((sum, word) => {
    if (word === 'no') return sum;
    const [inEnglish, inSpanish] = [english.get(word) ?? 0, spanish.get(word) ?? 0];
    return sum + (inSpanish - inEnglish) / (inSpanish + inEnglish || 1);
  }, 0);
  // Words that belong to both say nothing.
  return Math.abs(lead) < 0.6 ? otherwise : lead > 0 ? 'es' : 'en';
}
