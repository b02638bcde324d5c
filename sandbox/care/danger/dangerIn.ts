import { slips, slipsAllowed, soundOf, wordsIn } from '../search/spelling';
import { listOf } from '../table';
import { harmlessWords } from './harmlessWords';
import { business, kindsOfWords, lasting, longAgo, priceAsked } from './kindsOfWords';
import { isOrdinary } from './ordinaryWords';
import { type Danger, signs, worries } from './signs';

/** Taken only as it is spelled: "perdón" is no "person", and nobody's danger may hang on a slip. */
const businessWords = business.split(' ');
const isBusiness = (typed: string) =>
  businessWords.some(word => (word.endsWith('*') ? typed.startsWith(word.slice(0, -1)) : typed === word));

const named = new Set(kindsOfWords.flatMap(([, words]) => words));
/** "visiting" is no slip either. */
const withoutEnding = (word: string) => word.replace(/(ing|ed|s)$/, '');
const isKnown = (typed: string) =>
  named.has(typed) || isBusiness(typed) || isOrdinary(typed) || isOrdinary(withoutEnding(typed));

/** Tells whether a word, or what begins with it, is meant. */
type Matcher = (typed: string, place: number, words: readonly string[]) => boolean;

const SHORTEST_WITH_SLIPS = 5;
/** Shorter ones are spelled as they should be, or mean something else. */
const SHORTEST_MISSPELT = 4;

/** "brth", as people write who have no time for vowels. */
const hasNoVowels = (word: string) => word.length > 2 && !/[aeiou\d]/.test(word);
const withoutVowels = (word: string) => word.replace(/[aeiou]/g, '');

const ENDING = /(ing|ando|iendo|aron|ieron|arme|arse)$/;

/** "crawling" is no slip of "crowning": what counts lies before the ending that both have. */
function slipsBetween(meant: string, typed: string, most: number) {
  const ending = ENDING.exec(typed)?.[0] ?? '';
  const length = meant.endsWith(ending) ? ending.length : 0;
  const [start, other] = [meant, typed].map(word => word.slice(0, word.length - length));
  return { count: slips(start ?? '', other ?? '', most, false), allowed: slipsAllowed(start?.length ?? 0) };
}

/** Words by their letters, or by how they begin: "respir*". */
function matcherFor(words: readonly string[]): Matcher {
  const whole = new Set(words.filter(word => !word.endsWith('*')));
  const starts = words.flatMap(word => (word.endsWith('*') ? word.slice(0, -1) : []));
  const isMeant = (typed: string) => {
    const most = Math.min(slipsAllowed(typed.length), 2);
    const mayBe = (meant: string) => meant.length >= SHORTEST_WITH_SLIPS && meant[0] === typed[0];
    const isNear = (meant: string) => {
      if (!mayBe(meant) || Math.abs(meant.length - typed.length) > most) return false;
      const { count, allowed } = slipsBetween(meant, typed, most);
      return count <= Math.min(most, allowed);
    };
    const beginsLike = (meant: string) =>
      mayBe(meant) && slips(meant, typed, most, true) <= Math.min(most, slipsAllowed(meant.length));
    return [...whole].some(isNear) || starts.some(beginsLike);
  };
  const [sounds, soundsOfStarts] = [new Set([...whole].map(soundOf)), starts.map(soundOf)];
  const isHeard = (sound: string) =>
    sounds.has(sound) || soundsOfStarts.some(start => start.length > 2 && sound.startsWith(start));
  const inShort = new Set([...whole, ...starts].map(withoutVowels));
  return typed =>
    whole.has(typed) ||
    starts.some(start => typed.startsWith(start)) ||
    (!isKnown(typed) &&
      ((hasNoVowels(typed) && inShort.has(typed)) ||
        (typed.length >= SHORTEST_MISSPELT && (isHeard(soundOf(typed)) || isMeant(typed)))));
}

const isNumber =
  (test: (value: number) => boolean): Matcher =>
  typed =>
    /^\d+$/.test(typed) && test(Number(typed));

const matchers = new Map<string, Matcher>([
  ...kindsOfWords.map(([kind, words]): [string, Matcher] => [kind, matcherFor(words)]),
  ['MANY', isNumber(value => value > 5)],
  ['HIGH_FEVER', isNumber(value => value === 40 || value === 41 || (value > 102 && value < 110))],
  ['FAST_PULSE', isNumber(value => value >= 130 && value <= 250)],
  ['HIGH_PRESSURE', isNumber(value => value >= 180 && value <= 260)],
  /** Nothing more is said. */
  ['.', typed => !typed],
  ['EXTREME', isNumber(value => value < 60 || value > 300)],
]);
const isAboutPlan = (words: readonly string[]) => words.some(isBusiness) || priceAsked.test(words.join(' '));

function matcherOf(part: string): Matcher {
  if (part.includes('-')) {
    const inOrder = part.split('-').map(matcherOf);
    return (_typed, place, words) =>
      inOrder.every((isMeant, next) => isMeant(words[place + next] ?? '', place + next, words));
  }
  const matcher = matchers.get(part);
  if (!matcher && part === part.toUpperCase() && !/^\d+$/.test(part))
    throw new Error(`No kind of words: ${part}`);
  return matcher ?? matcherFor([part]);
}

const tests = signs.map(sign => ({ sign, parts: sign.parts.map(matcherOf) }));

/** So many other words may stand between those of a sign. */
const BETWEEN = 5;

/** Each part is another word, and all are near each other. */
function fits(words: readonly string[], parts: readonly Matcher[], taken: readonly number[] = []): boolean {
  const [part, ...others] = parts;
  if (!part) return Math.max(...taken) - Math.min(...taken) < taken.length + BETWEEN;
  return words.some(
    (word, place) =>
      !taken.includes(place) && part(word, place, words) && fits(words, others, [...taken, place]),
  );
}

/** Without its mark it would be "odd". */
const OVERDOSED = /\bod['’]d\b/gi;

/** Stands for words that are about something else: what is around them doesn't belong together. */
const OTHER = 'x';

/** "My seizure medicine is out, and I just had one": what "one" is was said before. */
const NAMED_IN_ENGLISH = /\b(seizure|stroke|heart attack)s?\b.*\b(had|having)(?= (one|another)\b)/;
const NAMED_IN_SPANISH =
  /\b(convulsion|infarto|derrame)(e?s)?\b.*\b(dar|dio|dando|tuve|tuvo)(?= (un[ao]|otr[ao])\b)/;

/** "Me cuesta respirar" tells of danger, "¿cuánto cuesta el oxígeno?" doesn't. */
const PRICE_IN_SPANISH = /\bcuanto (me |nos )?cuestan?\b/g;

function telling(text: string) {
  const words = wordsIn(text.replace(OVERDOSED, 'overdosed'))
    .join(' ')
    .replace(PRICE_IN_SPANISH, 'cuanto')
    .replace(NAMED_IN_ENGLISH, '$& a $1')
    .replace(NAMED_IN_SPANISH, '$& una $1');
  return wordsIn(words.replace(lasting, '').replace(harmlessWords, OTHER));
}

const testsOfWorry = worries.map(parts => parts.map(matcherOf));

/** Somebody isn't well, or wants no more, whatever else they ask: it comes before money and papers. */
export function tellsOfWorry(text: string) {
  const words = telling(text);
  if (longAgo.test(words.join(' '))) return false;
  return (
    testsOfWorry.some(parts => fits(words, parts)) ||
    tests.some(({ sign, parts }) => sign.danger !== 'emergency' && fits(words, parts))
  );
}

/** Money, papers, appointments or the app. */
export const asksAboutPlan = (text: string) => isAboutPlan(telling(text));

/** Words for what hurts, and how it shows. */
const AILS = listOf(
  'PAIN, BREATH, BLOOD, BLEED, FEVER, SWELL, SICK, SPOTS, NUMB, SHAKE, FELL, BURN, BITTEN, STUNG, CONFUSED',
).map(matcherOf);
const MAY_AIL = listOf(
  'PART, HEAD, HEART, CHEST, BELLY, THROAT, FACE, EYES, LIMB, BONE, TESTICLE, PREGNANT, PILLS',
).map(matcherOf);

/** How a question or a wish begins. */
const ASKS =
  /^(hi |hello |hola )?(how|what|whats|where|who|which|when|can|could|do|does|is|are|should|will|i (want|need|would like|have a question)|como|que|cual|donde|quien|cuando|cada cuanto|hay|puedo|puede|debo|quiero|necesito|busco|tengo una pregunta)\b/;

/**
 * Somebody tells how they are, instead of asking about their plan. Who asks names a part of the body that needn't ail:
 * "What is good for my back?"
 */
export function tellsOfBody(text: string) {
  const words = telling(text);
  const mayBe = ASKS.test(words.join(' ')) ? AILS : [...AILS, ...MAY_AIL];
  return !isAboutPlan(words) && mayBe.some(isMeant => words.some(isMeant));
}

interface Found {
  danger: Danger;
  /** The words ask about money, papers or the app too. */
  asksMore: boolean;
}

/** Whether somebody's words tell of danger, and of which. */
export function dangerIn(text: string): Found | undefined {
  const words = telling(text);
  const asksMore = isAboutPlan(words);
  const canWait = asksMore || longAgo.test(words.join(' '));
  const found = tests.find(({ sign, parts }) => (sign.isSure || !canWait) && fits(words, parts));
  return found && { danger: found.sign.danger, asksMore };
}
