import type { Language } from '../../src/services/member/session';
import { hasStood } from '../entrance/givenUp';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { onFile, sendTo, type Way } from './post';
import { countTry, MOST_WRONG_TRIES, minutesLocked, type Person, proofOf } from './tries';

/** Every code is this one, so that everybody can try the app. Any other is wrong. */
const CODE = '123456';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** A letter is on its way for days. */
const VALID_FOR: Readonly<Record<Way, number>> = { email: 15 * MINUTE, text: 15 * MINUTE, letter: 30 * DAY };

/** What somebody wants to do with a code. It counts for nothing else, and says so: people are talked out of codes. */
type Purpose = 'register' | 'password' | 'contact';

interface CodeWords {
  title: Record<Purpose, string>;
  why: Record<Purpose, string>;
  until: Record<Way, string>;
  warning: string;
  /** The last words of all: a locked phone shows everybody the first ones. */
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

/** Where a code goes. One that lets somebody in goes to their `placeOfProof`, which the address on file may not be yet. */
interface Place {
  way: Way;
  to: string;
  purpose: Purpose;
}

interface OpenCode {
  endsAt: number;
  wrong: number;
}

/** By the person, what it is for and where it went. Letters take days: that place may count no longer. */
const openCodes = () => memoryOf({ userId: 'post' }).get('codes', () => new Map<string, OpenCode>());

const keyOf = ({ memberNumber }: DemoMember, { purpose, way, to }: Place) =>
  [memberNumber, purpose, way, to.trim().toLowerCase()].join(' ');

/** Once somebody is in, nobody else gets in by a code that is still on its way: letters lie about for weeks. */
export function endCodesOf({ memberNumber }: DemoMember) {
  for (const key of openCodes().keys())
    if (key.startsWith(`${memberNumber} `) && !key.startsWith(`${memberNumber} contact `))
      openCodes().delete(key);
}

/** Nobody floods somebody else's mail with codes: each that is sent counts, until one was right. */
const codesFor = ({ memberNumber }: DemoMember) => ({ memberNumber: `codes for ${memberNumber}` });

/** Whoever holds an open phone proves places of their own. That gives them no more guesses at the member's. */
const guessesAt = (member: DemoMember, purpose: Purpose): Person =>
  purpose === 'contact' ? member : proofOf(member);

/** For how many minutes this person gets no code. The last one that was sent may still be right. */
export const minutesToNextCode = (member: DemoMember, purpose: Purpose) =>
  Math.max(minutesLocked(guessesAt(member, purpose)), minutesLocked(codesFor(member)));

/** Sends a person a code. The one that went to the same place before counts no longer. */
export function sendCode(member: DemoMember, { way, to, purpose }: Place) {
  countTry(codesFor(member), false);
  openCodes().set(keyOf(member, { way, to, purpose }), { endsAt: Date.now() + VALID_FOR[way], wrong: 0 });
  const { title, why, until, warning, code } = WORDS[languageOf({ member, memory: memoryOf(member) })];
  sendTo(member, {
    way,
    to,
    title: title[purpose],
    text: [why[purpose], until[way], warning, code.replace('[code]', CODE)].join(' '),
  });
}

type CodeResult = 'right' | 'wrong' | 'expired' | 'locked';

/** Whether this is the code that went there. A right one counts once. `minutesToNextCode` tells how long "locked" lasts. */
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
