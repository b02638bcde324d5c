import type { Language } from '../../src/services/member/session';
import { hasStood } from '../entrance/givenUp';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { onFile, sendTo, type Way } from './post';
import { codeOf, countTry, MOST_WRONG_TRIES, minutesLocked, type Person } from './tries';

/** All codes are the same, so that everybody can try the app. */
const CODE = '123456';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Letters take days to arrive. */
const VALID_FOR: Readonly<Record<Way | 'longEmail', number>> = {
  email: 15 * MINUTE,
  longEmail: DAY,
  text: 15 * MINUTE,
  letter: 30 * DAY,
};

/** What a code is for. It only works for this, and says so, because strangers may ask people for their codes. */
type Purpose = 'register' | 'password' | 'contact';

interface CodeWords {
  title: Record<Purpose, string>;
  why: Record<Purpose, string>;
  until: Record<keyof typeof VALID_FOR, string>;
  warning: string;
  whyLong: string;
  /** The code comes at the very end, because locked phones show the first words to everybody. */
  code: string;
  longCode: string;
}

const WORDS: Readonly<Record<Language, CodeWords>> = {
  en: {
    title: {
      register: 'A code for your new account',
      password: 'A code for a new password',
      contact: 'A code to confirm how we can reach you',
    },
    why: {
      register: 'Enter it in the app to create your account.',
      password: 'Enter it in the app to choose a new password.',
      contact: 'Enter it in the app to confirm how we can reach you.',
    },
    until: {
      email: 'It works for 15 minutes.',
      longEmail: 'It works for a day.',
      text: 'It works for 15 minutes.',
      letter: 'It works for 30 days.',
    },
    warning: 'If you didn’t ask for it, don’t give it to anybody. We never ask you for it on the phone.',
    whyLong: 'It has two parts, because somebody has asked for several codes or typed wrong ones.',
    code: 'Your code: [code]',
    longCode: 'Your code: first [code], then [code]',
  },
  es: {
    title: {
      register: 'Un código para su cuenta nueva',
      password: 'Un código para una contraseña nueva',
      contact: 'Un código para confirmar cómo comunicarnos con usted',
    },
    why: {
      register: 'Escríbalo en la aplicación para crear su cuenta.',
      password: 'Escríbalo en la aplicación para elegir una contraseña nueva.',
      contact: 'Escríbalo en la aplicación para confirmar cómo podemos comunicarnos con usted.',
    },
    until: {
      email: 'Sirve durante 15 minutos.',
      longEmail: 'Sirve durante un día.',
      text: 'Sirve durante 15 minutos.',
      letter: 'Sirve durante 30 días.',
    },
    warning: 'Si no lo pidió, no se lo dé a nadie. Nunca se lo pediremos por teléfono.',
    whyLong: 'Tiene dos partes, porque alguien pidió varios códigos o escribió códigos equivocados.',
    code: 'Su código: [code]',
    longCode: 'Su código: primero [code], después [code]',
  },
};

/** Where a code goes. If it lets somebody in, that is their `placeOfProof`, not always the address on file. */
interface Place {
  way: Way;
  to: string;
  purpose: Purpose;
}

interface OpenCode {
  endsAt: number;
  wrong: number;
  /** Has two parts, which nobody can guess. So it works whatever strangers try. */
  isLong: boolean;
}

/** By person, purpose and place. Letters take days, so the place may not count any more when the code is entered. */
const openCodes = () => memoryOf({ userId: 'post' }).get('codes', () => new Map<string, OpenCode>());

const keyOf = ({ memberNumber }: DemoMember, { purpose, way, to }: Place) =>
  [memberNumber, purpose, way, to.trim().toLowerCase()].join(' ');

/** After somebody has got in, codes that are still on their way stop working, because others may find the letters. */
export function endCodesOf({ memberNumber }: DemoMember) {
  for (const key of openCodes().keys())
    if (key.startsWith(`${memberNumber} `) && !key.startsWith(`${memberNumber} contact `))
      openCodes().delete(key);
}

/**
 * Codes for new addresses count separately, because right codes reset a count, and a stranger could confirm their own.
 */
const guessesAt = (member: DemoMember, purpose: Purpose): Person =>
  purpose === 'contact' ? member : codeOf(member);

/** Limits codes, so that nobody can flood somebody's mailbox. Each one counts until one is entered correctly. */
const codesFor = (member: DemoMember, purpose: Purpose): Person => ({
  memberNumber: `codes for ${guessesAt(member, purpose).memberNumber}`,
});

/** For how many minutes this person can't get another code. The last one may still work. */
export const minutesToNextCode = (member: DemoMember, purpose: Purpose) =>
  minutesLocked(codesFor(member, purpose));

function openCode(member: DemoMember, place: Place) {
  const open = openCodes().get(keyOf(member, place));
  return open && open.endsAt >= Date.now() ? open : undefined;
}

export const hasCode = (member: DemoMember, place: Place) => openCode(member, place) !== undefined;

/**
 * Sends a code, which replaces the last one for the same purpose and place. Codes that let somebody in are long after
 * too many wrong ones, and if it will take a while until the next can be sent.
 */
export function sendCode(
  member: DemoMember,
  { way, to, purpose }: Place,
  language = languageOf({ member, memory: memoryOf(member) }),
) {
  countTry(codesFor(member, purpose), false);
  const isLong =
    purpose !== 'contact' && (minutesLocked(codeOf(member)) > 0 || minutesToNextCode(member, purpose) > 0);
  const kind = isLong && way === 'email' ? 'longEmail' : way;
  const endsAt = Date.now() + VALID_FOR[kind];
  openCodes().set(keyOf(member, { way, to, purpose }), { endsAt, wrong: 0, isLong });
  const words = WORDS[language];
  const { title, why, until } = words;
  // Strangers can choose the language of a code for a new account, and then ask for it on the phone.
  const warnings = new Set([words, ...Object.values(WORDS)].map(({ warning }) => warning));
  const about = isLong ? [words.whyLong, ...warnings, words.longCode] : [...warnings, words.code];
  sendTo(member, {
    way,
    to,
    title: title[purpose],
    text: [why[purpose], until[kind], ...about].join(' ').replaceAll('[code]', CODE),
  });
}

/** `firstPart`: the code is long, so the second part has to follow. It doesn't say whether the first is right. */
type CodeResult = 'right' | 'wrong' | 'expired' | 'firstPart';

/** Checks the code for this place. Each code works once. */
export function checkCode(member: DemoMember, code: string, place: Place): CodeResult {
  const guesses = guessesAt(member, place.purpose);
  const open = openCode(member, place);
  if (!open || (!open.isLong && minutesLocked(guesses))) return 'expired';
  if (open.isLong && String(code).length <= CODE.length) return 'firstPart';
  const isRight = code === (open.isLong ? CODE + CODE : CODE);
  if (!isRight && !open.isLong) {
    countTry(guesses, false);
    open.wrong += 1;
  }
  const key = keyOf(member, place);
  if (isRight || open.wrong >= MOST_WRONG_TRIES) openCodes().delete(key);
  const { way } = place;
  if (isRight && hasStood(member, way) && key === keyOf(member, { ...place, to: onFile[way](member) }))
    for (const counted of [guesses, codesFor(member, place.purpose)]) countTry(counted, true);
  return isRight ? 'right' : 'wrong';
}
