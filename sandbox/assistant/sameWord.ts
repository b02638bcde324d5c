import { isOrdinary } from '../care/danger/ordinaryWords';
import { likeness, soundOf } from '../care/search/spelling';

const withoutDoubles = (word: string) => word.replace(/(.)\1/g, '$1');

export const singular = (word: string) => (word.length > 3 ? word.replace(/([^s])s$/, '$1') : word);

const FORM = 0.9;
const SLIP = 0.8;
/** Less is another word. */
const LIKE = 0.45;

/** What verbs and their nouns end in, where enough of the word is left. */
const ENDINGS = [
  // "sacarme una muela"
  /(?<=^.{2,3}[aei]r)(me|te|se|nos)$/,
  /(?<=..)(y|ie[ds]|ial)$/,
  /(?<=...)(ing|ed)$/,
  /(?<=....)(al|ations?|acion(es)?|aron|ieron|[ai]dos?|[ai]das?|ando|iendo|[aei]r(me|se|lo|la)?|[ae]mos|[ae]n|io)$/,
];
/** The words of the examples come up with every question. */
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

/** "psicóloga" and "psicólogo" */
const isSameProfession = (typed: string, meant: string) =>
  typed.length >= SHORTEST_PROFESSION &&
  typed !== meant &&
  typed.replace(/a$/, 'o') === meant.replace(/a$/, 'o');

/** "paying" is a form of "pay", and "aprobaron" one of "aprobada"; "primary" is none of "prima". */
function isForm(typed: string, meant: string) {
  const [one, other] = [stemOf(typed), stemOf(meant)];
  const [start, end] = one.length < other.length ? [one, other] : [other, one];
  return end.startsWith(start) && /^[aeio]?$/.test(end.slice(start.length));
}

/** How surely a typed word is the one that is meant, from 1 to 0. */
export function like(typed: string, meant: string, isKnown: boolean) {
  if (singular(typed) === singular(meant)) return 1;
  if (isForm(typed, meant) || isSameProfession(typed, meant)) return FORM;
  // Whoever writes "paid" doesn't mean "pain".
  if (isKnown || isOrdinary(typed)) return 0;
  const [heard, sound] = [heardAs(typed), heardAs(meant)];
  if (heard === sound || withoutDoubles(typed) === withoutDoubles(meant)) return FORM;
  // The first letter is hardly ever wrong: "cartera" is no "partera".
  if (heard[0] !== sound[0]) return 0;
  if (typed.length < 5 || Math.abs(typed.length - meant.length) > 2) return 0;
  return likeness(typed, meant) >= LIKE ? SLIP : 0;
}
