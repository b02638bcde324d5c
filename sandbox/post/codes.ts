import type { Language } from '../../src/services/member/session';
import { hasStood } from '../entrance/givenUp';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { onFile, sendTo, type Way } from './post';
import { countTry, MOST_WRONG_TRIES, minutesLocked, type Person, proofOf } from './tries';

/** All codes are the same, so that everybody can try the app. */
const CODE = '123456';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Letters take days to arrive. */
const VALID_FOR: Readonly<Record<Way, number>> = { email: 15 * MINUTE, text: 15 * MINUTE, letter: 30 * DAY };

/** What a code is for. It only works for this, and says so, because strangers may ask people for their codes. */
type Purpose = 'register' | 'password' | 'contact';

interface CodeWords {
  title: Record<Purpose, string>;
  why: Record<Purpose, string>;
  until: Record<Way, string>;
  warning: string;
  /** The code comes at the very end, because locked phones show the first words to everybody. */
  code: string;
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
      text: 'It works for 15 minutes.',
      letter: 'It works for 30 days.',
    },
    warning: 'If you didn’t ask for it, don’t give it to anybody. We never ask you for it on the phone.',
    code: 'Your code: [code]',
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
      text: 'Sirve durante 15 minutos.',
      letter: 'Sirve durante 30 días.',
    },
    warning: 'Si no lo pidió, no se lo dé a nadie. Nunca se lo pediremos por teléfono.',
    code: 'Su código: [code]',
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

/** Limits codes, so that nobody can flood somebody's mailbox. Each one counts until one is entered correctly. */
const codesFor = ({ memberNumber }: DemoMember) => ({ memberNumber: `codes for ${memberNumber}` });

/**
 * Codes for new addresses count separately, because right codes reset a count, and a stranger could confirm their own.
 */
const guessesAt = (member: DemoMember, purpose: Purpose): Person =>
  purpose === 'contact' ? member : proofOf(member);

/** For how many minutes this person can't get another code. The last one may still work. */
export const minutesToNextCode = (member: DemoMember, purpose: Purpose) =>
  Math.max(minutesLocked(guessesAt(member, purpose)), minutesLocked(codesFor(member)));

/** Sends a code, which replaces the last one for the same purpose and place. */
export function sendCode(
  member: DemoMember,
  { way, to, purpose }: Place,
  language = languageOf({ member, memory: memoryOf(member) }),
) {
  countTry(codesFor(member), false);
  openCodes().set(keyOf(member, { way, to, purpose }), { endsAt: Date.now() + VALID_FOR[way], wrong: 0 });
  const { title, why, until, warning, code } = WORDS[language];
  sendTo(member, {
    way,
    to,
    title: title[purpose],
    text: [why[purpose], until[way], warning, code.replace('[code]', CODE)].join(' '),
  });
}

type CodeResult = 'right' | 'wrong' | 'expired' | 'locked';

/** Checks the code for this place. Each code works once. For "locked", `minutesToNextCode` says for how long. */
export function checkCode(member: DemoMember, code: string, { way, to, purpose }: Place): CodeResult {
  const guesses = guessesAt(member, purpose);
  if (minutesLocked(guesses)) return 'locked';
  const key = keyOf(member, { way, to, purpose });
  const open = openCodes().get(key);
  if (!open || open.endsAt < Date.now()) return 'expired';
  const isRight = code === CODE;
  if (!isRight) countTry(guesses, false);
  else if (hasStood(member, way) && key === keyOf(member, { way, to: onFile[way](member), purpose }))
    for (const counted of [guesses, codesFor(member)]) countTry(counted, true);
  if (!isRight) open.wrong += 1;
  if (isRight || open.wrong >= MOST_WRONG_TRIES) openCodes().delete(key);
  if (minutesLocked(guesses)) return 'locked';
  return isRight ? 'right' : 'wrong';
}
