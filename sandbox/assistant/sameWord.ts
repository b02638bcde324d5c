import { isOrdinary } from '../care/danger/ordinaryWords';
import { likeness, soundOf } from '../care/search/spelling';

const withoutDoubles = (word: string) => word.replace(/(.)\1/g, '$1');

export const singular = (word: string) => (word.length > 3 ? word.replace(/([^s])s$/, '$1') : word);

const FORM = 0.9;
const SLIP = 0.8;
/** If words are less alike than this, they are different words. */
const LIKE = 0.45;

/** Endings of verbs, and of nouns made from them. They are only removed if enough of the word is left. */
const ENDINGS = [
  // As in "sacarme una muela".
  /(?<=^.{2,3}[aei]r)(me|te|se|nos)$/,
  /(?<=..)(y|ie[ds]|ial)$/,
  /(?<=...)(ing|ed)$/,
  /(?<=....)(al|ations?|acion(es)?|aron|ieron|[ai]dos?|[ai]das?|ando|iendo|[aei]r(me|se|lo|la)?|[ae]mos|[ae]n|io)$/,
];
/** Caches the results, because every question is compared with the same words of the examples. */
function remembered(find: (word: string) => string) {
  const found = new Map<string, string>();
  return (word: string) => {
    const known = found.get(word) ?? find(word);
    found.set(word, known);
    return known;
  };
}

const stemOf = remembered(word =>
  ENDINGS.reduce((stem, ending) => (stem === word ? word.replace(ending, '') : stem), word),
);
const heardAs = remembered(soundOf);

const SHORTEST_PROFESSION = 8;

/** As with "psicóloga" and "psicólogo". */
const isSameProfession = (typed: string, meant: string) =>
  typed.length >= SHORTEST_PROFESSION &&
  typed !== meant &&
  typed.replace(/a$/, 'o') === meant.replace(/a$/, 'o');

/** "paying" is a form of "pay", and "aprobaron" of "aprobada", but "primary" isn't one of "prima". */
function isForm(typed: string, meant: string) {
  const [one, other] = [stemOf(typed), stemOf(meant)];
  const [start, end] = one.length < other.length ? [one, other] : [other, one];
  return end.startsWith(start) && /^[aeio]?$/.test(end.slice(start.length));
}

/** How likely it is that a typed word stands for this one, from 0 to 1. */
export function like(typed: string, meant: string, isKnown: boolean) {
  if (singular(typed) === singular(meant)) return 1;
  if (isForm(typed, meant) || isSameProfession(typed, meant)) return FORM;
  // Known words are not typing errors: "paid" doesn't mean "pain".
  if (isKnown || isOrdinary(typed)) return 0;
  const [heard, sound] = [heardAs(typed), heardAs(meant)];
  if (heard === sound || withoutDoubles(typed) === withoutDoubles(meant)) return FORM;
  // People hardly ever get the first letter wrong: "cartera" doesn't mean "partera".
  if (heard[0] !== sound[0]) return 0;
  if (typed.length < 5 || Math.abs(typed.length - meant.length) > 2) return 0;
  return likeness(typed, meant) >= LIKE ? SLIP : 0;
}
