import { plain } from '../../writing';

/** The words of a text, without accents, capitals and punctuation. */
export const wordsIn = (text: string): string[] =>
  plain(text)
    .replace(/['’]/g, '')
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Words that don't matter for a search. There are filters for a doctor's language and gender. */
const FILLERS = new Set(
  wordsIn(
    'a an and at by doc dr find for from has have hurts i in is me my near nearby need now of on open or please the to ' +
      'treatment tratamiento want when who with al buscar busco cerca con de del dolor dra duele el en hoy la las los me mi necesito para ' +
      'por quiero que tengo tiene un una y female male speak speaking speaks spanish habla hable español',
  ),
);

export const isFiller = (word: string) => FILLERS.has(word);

/**
 * Who needs care, and whether by video, says less than what they need: "glasses for my son" isn't a search for a
 * children's doctor.
 */
const ASIDES = new Set(
  wordsIn(
    'video baby boy child children daughter girl kid kids son teen toddler bebé hija hijas hijo hijos niña niñas niño niños',
  ),
);

export const isAside = (word: string) => ASIDES.has(word);

/** The words that say what somebody needs. */
export const withoutAsides = (text: string) =>
  wordsIn(text)
    .filter(word => !isAside(word))
    .join(' ');

/** Words for anybody who treats people. */
const DOCTORS = new Set(wordsIn('doctor doctora médico'));

/**
 * "I need a knee doctor near me" is read as "knee doctor" and, if that finds nothing, as "knee". A text that consists
 * of fillers is used as it is.
 */
export function readingsOf(text: string): string[][] {
  const all = wordsIn(text);
  // "Terapia del habla" is about speech, "que habla español" isn't.
  const isSpeech = (word: string, place: number) => word === 'habla' && all[place - 1] === 'del';
  const telling = all.filter((word, place) => !FILLERS.has(word) || isSpeech(word, place));
  const subject = telling.filter(word => !DOCTORS.has(word));
  const readings = [telling, subject].filter(words => words.length > 0);
  return readings.length > 0 ? readings : [all];
}

/** These words come with others that say where it hurts or what is tested, and mean little alone. */
const GENERAL = new Set(
  wordsIn('pain problems trouble disorder health test use dolor problemas trastorno salud prueba consumo'),
);

/** The words of a phrase that somebody has to write to mean it. */
export function tellingWords(phrase: string): string[] {
  const all = wordsIn(phrase).filter(word => !FILLERS.has(word));
  const telling = all.filter(word => !GENERAL.has(word));
  return telling.length > 0 ? telling : all;
}

/** How a word sounds in Spanish, where h is silent, and b and v, c, s and z, or ll and y sound the same. */
export const soundOf = (word: string) =>
  word
    .replace(/(^|[^c])h/g, '$1')
    .replace(/ll/g, 'y')
    .replace(/(.)\1/g, '$1')
    .replace(/c(?=[ei])|z/g, 's')
    .replace(/qu(?=[ei])|c(?!h)/g, 'k')
    .replace(/g(?=[ei])/g, 'j')
    .replace(/v/g, 'b')
    .replace(/n(?=[bp])/g, 'm');

export const slipsAllowed = (length: number) => (length < 4 ? 0 : length < 8 ? 1 : 2);

/** The number of typing errors between the typed word and each beginning of the other one, from none of it to all. */
function slipsByBeginning(typed: string, meant: string, most: number): readonly number[] {
  let before: number[] = [];
  let row = Array.from({ length: meant.length + 1 }, (_, index) => index);
  for (let i = 1; i <= typed.length; i += 1) {
    const next = [i];
    for (let j = 1; j <= meant.length; j += 1) {
      const isSame = typed[i - 1] === meant[j - 1];
      let least = Math.min((row[j - 1] ?? 0) + (isSame ? 0 : 1), (row[j] ?? 0) + 1, (next[j - 1] ?? 0) + 1);
      if (i > 1 && j > 1 && typed[i - 1] === meant[j - 2] && typed[i - 2] === meant[j - 1])
        least = Math.min(least, (before[j - 2] ?? 0) + 1);
      next.push(least);
    }
    if (Math.min(...next) > most) return [most + 1];
    before = row;
    row = next;
  }
  return row;
}

/** How many letters are wrong, missing, too many or swapped with the next one. It stops counting after `most`. */
export const slips = (typed: string, meant: string, most: number) =>
  slipsByBeginning(typed, meant, most).at(-1) ?? 0;

/** The same, if the typed word may be unfinished. */
export const slipsUnfinished = (typed: string, meant: string, most: number) =>
  Math.min(...slipsByBeginning(typed, meant, most));

/** From 0 to 1, which means the same word. Words may be unfinished, and longer ones may have a typing error or two. */
export function likeness(typed: string, meant: string): number {
  if (typed === meant) return 1;
  if (meant.startsWith(typed)) return 0.75 + (0.2 * typed.length) / meant.length;
  const most = slipsAllowed(typed.length);
  if (most === 0 || typed.length - meant.length > most) return 0;
  const whole = Math.abs(typed.length - meant.length) <= most ? slips(typed, meant, most) : most + 1;
  if (whole <= most) return 0.72 - 0.12 * whole;
  // People hardly ever get the first letter wrong, and the beginning alone fits too many words.
  if (typed.length < 5 || typed[0] !== meant[0]) return 0;
  const start = slipsUnfinished(typed, meant, 1);
  return start <= 1 ? 0.5 : 0;
}

const SHORTEST_SLIPPED = 5;
const SHORTEST_UNFINISHED = 4;
const MOST_OF_IT = 0.6;

/** The same if a wrong guess would hurt: 0 unless most of the word is there, with hardly any errors. */
export function surelyMeant(typed: string, meant: string): number {
  if (typed === meant) return 1;
  if (typed[0] !== meant[0]) return 0;
  if (meant.startsWith(typed))
    return typed.length >= SHORTEST_UNFINISHED && typed.length > meant.length * MOST_OF_IT
      ? likeness(typed, meant)
      : 0;
  const most = typed.length < SHORTEST_SLIPPED ? 0 : typed.length < 8 ? 1 : 2;
  return Math.abs(typed.length - meant.length) <= most && slips(typed, meant, most) <= most
    ? likeness(typed, meant)
    : 0;
}
