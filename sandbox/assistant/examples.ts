import { likeness, wordsIn } from '../care/search/spelling';

/** Say that something is asked, not what. */
const ASKING = new Set(
  wordsIn(
    'a an the is are was am be it its that this there these please what whats how hows show tell see could would can like ' +
      'does did do give get got i im ive id you your to of for on in at and or with so just me mine my we our us will need want ' +
      'know help hi hello hey el la los las un una unos como muestra muestrame mostrar ver quisiera dame hay esta este eso ' +
      'esto favor por de del en y o que es mi mis me su sus se lo al con para quiero necesito saber ayuda hola',
  ),
);

/** Say what is asked about something, and less than its name does. */
const ABOUT = new Set(
  wordsIn(
    'no not dont cover covers covered covering coverage cost costs price much pay find where when who have plan insurance doctor ' +
      'cubre cubren cubierto cubierta cobertura cuesta cuestan precio cuanto pagar buscar donde cuando quien tengo seguro medico',
  ),
);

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
  if (isKnown || typed.length < 5 || Math.abs(typed.length - meant.length) > 2) return 0;
  return likeness(typed, meant) >= LIKE ? SLIP : 0;
}

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

interface Match<Entry> {
  entry: Entry;
  /** From 1, where the text has all words of the example, to 0. */
  told: number;
  /** The same, and less where the text says more than that, or where the words tell little. */
  score: number;
}

/** Finds what somebody means by the examples that are most like their words, in any order and with a slip or two. */
export function examplesOf<Entry>(
  entries: readonly (readonly [Entry, asked: readonly string[]])[],
  ignored: ReadonlySet<string> = ASKING,
) {
  const examples = entries.flatMap(([entry, asked]) =>
    asked.map(text => {
      const all = [...new Set(wordsIn(text))];
      const telling = all.filter(word => !ignored.has(word));
      return { entry, words: telling.length ? telling : all };
    }),
  );
  const known = new Set(examples.flatMap(({ words }) => words.map(singular)));

  return (text: string): Match<Entry>[] => {
    const all = [...new Set(wordsIn(text))];
    const telling = all.filter(word => !ignored.has(word));
    const typed = telling.length ? telling : all;
    const most = sumOf(typed.map(weightOf));
    return examples.map(({ entry, words }) => {
      const likenesses = words.map(word =>
        typed.map(one => like(one, word, known.has(singular(one))) * weightOf(word)),
      );
      const found = sumOf(likenesses.map(row => Math.max(0, ...row)));
      const told = found / sumOf(words.map(weightOf));
      return { entry, told, score: Math.min(1, found) * told ** 2 * Math.sqrt(Math.min(1, found / most)) };
    });
  };
}
