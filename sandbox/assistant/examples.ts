import { isOrdinary } from '../care/danger/ordinaryWords';
import { likeness, soundOf, wordsIn } from '../care/search/spelling';

/** Say that something is asked, not what. */
const ASKING = new Set(
  wordsIn(
    'a an the is are was am be been it its that this there these please what whats how hows show tell see could would can like ' +
      'does did do doing give get got i im ive id ill you your to of for on in at and or with so just me mine my we our us will need needs ' +
      'want know help hi hello hey if by from about up any some also too now today yet already still really has had he she ' +
      'they his her him them their then than when why which should long mean means thing things ask question let never without go going see feel all time hit switch went ' +
      'el la los las un una unos como muestra muestrame mostrar ver quisiera dame hay esta estan este eso esto favor por de del en ' +
      'y o que es son soy mi mis me su sus se le les lo al con para quiero necesito saber ayuda hola ya ahora hoy si cual tiene ' +
      'puede puedo hacer hago llevo sigue siento todo pregunta porque cuando aun todavia sobre ir ver mas muy fue ha he veo queda quedan toca llego',
  ),
);

/** Say what is asked about something, and less than its name does. */
const ABOUT = new Set(
  wordsIn(
    'no not dont cover covers covered covering coverage cost costs price much many pay find where who have plan insurance ' +
      'doctor doctors new change near first next last same other year month day people person ' +
      'husband wife son daughter kid kids child children baby mom dad mother father family ' +
      'cubre cubren cubierto cubierta cobertura cuesta cuestan precio cuanto cuanta pagar pago buscar donde quien tengo seguro medico ' +
      'doctor nuevo nueva cambiar cerca otro otra ano mes dia esposo esposa hijo hija hijos bebe madre padre familia',
  ),
);

const SHORTEST_WITH_SLIP = 5;
const ONE_SLIP = 0.6;

/** As people write who type with a thumb, and words that mean the same here. */
const IN_SHORT: Readonly<Record<string, string | undefined>> = {
  u: 'you',
  ur: 'your',
  r: 'are',
  pls: 'please',
  plz: 'please',
  wat: 'what',
  wats: 'what',
  appt: 'appointment',
  appts: 'appointments',
  rx: 'prescription',
  docs: 'doctors',
  doc: 'doctor',
  dr: 'doctor',
  ins: 'insurance',
  q: 'que',
  k: 'que',
  ke: 'que',
  xq: 'porque',
  pq: 'porque',
  x: 'por',
  kiero: 'quiero',
  cel: 'telefono',
  tel: 'telefono',
  dra: 'doctor',
  doctora: 'doctor',
  medico: 'doctor',
  medica: 'doctor',
  medicos: 'doctor',
  physician: 'doctor',
  app: 'aplicacion',
};

/** "docter" is no other word than "doctor", which tells little. */
const withoutSlip = (word: string) =>
  word.length < SHORTEST_WITH_SLIP || ABOUT.has(word) || isOrdinary(word)
    ? word
    : ([...ABOUT].find(meant => meant.length === word.length && likeness(word, meant) >= ONE_SLIP) ?? word);

const readWords = (text: string) => [
  ...new Set(wordsIn(text).map(word => withoutSlip(IN_SHORT[word] ?? word))),
];

const withoutDoubles = (word: string) => word.replace(/(.)\1/g, '$1');

const weightOf = (word: string) => (ABOUT.has(word) ? 0.35 : 1);

const singular = (word: string) => (word.length > 3 ? word.replace(/([^s])s$/, '$1') : word);

const FORM = 0.9;
const SLIP = 0.8;
/** Less is another word. */
const LIKE = 0.45;

/** "paying" and "pays" are forms of "pay", and "autopsy" is none of "auto". */
const isForm = (one: string, other: string) =>
  Math.min(one.length, other.length) > 3 &&
  Math.abs(one.length - other.length) <= 3 &&
  (one.startsWith(other) || other.startsWith(one));

function like(typed: string, meant: string, isKnown: boolean) {
  if (singular(typed) === singular(meant)) return 1;
  if (isForm(typed, meant)) return FORM;
  // Whoever writes "paid" doesn't mean "pain".
  if (isKnown || isOrdinary(typed)) return 0;
  if (soundOf(typed) === soundOf(meant) || withoutDoubles(typed) === withoutDoubles(meant)) return FORM;
  if (typed.length < 5 || Math.abs(typed.length - meant.length) > 2) return 0;
  return likeness(typed, meant) >= LIKE ? SLIP : 0;
}

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);
const mostOf = (numbers: readonly number[]) => Math.max(0, ...numbers);

export interface Match<Entry> {
  entry: Entry;
  /** From 1, where the text says just this, to 0. */
  score: number;
  /** All of the example is there, whatever else is, and it names what is meant. */
  isWhole: boolean;
  /** Enough is said for it. One shared word in a sentence about something else is not. */
  isMeant: boolean;
}

/** So much of the example has to be there, and so much of the text has to be about it. */
const ALL = 0.9;
const TOLD = 0.75;
const HALF = 0.5;
/** With two telling words in common, it may say more besides. */
const THIRD = 0.33;
const TWO_WORDS = 1.6;
/** So few entries share a word that has hardly another meaning, such as "deductible". */
const FEW = 2;
const SHORTEST_WITH_ONE_MEANING = 6;

/** Finds what somebody means by the examples that are most like their words, in any order and with a slip or two. */
export function examplesOf<Entry>(entries: readonly (readonly [Entry, asked: readonly string[]])[]) {
  const tellingIn = (text: string) => {
    const all = readWords(text);
    const telling = all.filter(word => !ASKING.has(word));
    return telling.length ? telling : all;
  };
  const examples = entries.flatMap(([entry, asked]) =>
    asked.map(text => ({ entry, words: tellingIn(text) })),
  );
  const users = new Map<string, Set<Entry>>();
  for (const { entry, words } of examples)
    for (const word of words.map(singular)) users.set(word, (users.get(word) ?? new Set()).add(entry));
  const hasOneMeaning = (word: string) =>
    word.length >= SHORTEST_WITH_ONE_MEANING &&
    !ABOUT.has(word) &&
    (users.get(singular(word))?.size ?? 0) <= FEW;

  return (text: string): Match<Entry>[] => {
    const typed = tellingIn(text);
    const most = sumOf(typed.map(weightOf));
    return examples.map(({ entry, words }) => {
      const likenesses = words.map(word => typed.map(one => like(one, word, users.has(singular(one)))));
      const found = sumOf(likenesses.map((row, place) => mostOf(row) * weightOf(words[place] ?? '')));
      const read = sumOf(
        typed.map((one, place) => mostOf(likenesses.map(row => row[place] ?? 0)) * weightOf(one)),
      );
      const [told, about] = [found / sumOf(words.map(weightOf)), read / most];
      return {
        entry,
        score: told * about,
        isWhole: told >= ALL && !words.every(word => ABOUT.has(word)),
        isMeant:
          told >= TOLD &&
          (about >= HALF || (about >= THIRD && (found >= TWO_WORDS || words.every(hasOneMeaning)))),
      };
    });
  };
}
