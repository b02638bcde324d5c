import type { Language } from '../../src/services/member/session';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { sendTo, type Way } from './post';
import { countTry, minutesLocked } from './tries';

/** All codes are the same, so that everybody can try the app. */
const CODE = '123456';

const MINUTE = 60_000;
/** Letters take days to arrive. */
const VALID_FOR: Readonly<Record<Way, number>> = {
  email: 15 * MINUTE,
  text: 15 * MINUTE,
  letter: 30 * 24 * 60 * MINUTE,
};

/** What a code is for. It only works for this, and says so. */
type Purpose = 'register' | 'password' | 'contact';

interface CodeWords {
  title: Record<Purpose, string>;
  why: Record<Purpose, string>;
  until: Record<Way, string>;
  warning: string;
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
    warning:
      'If you didn’t ask for it, don’t give it to anybody. We never ask you for it on the phone. Your code:',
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
    warning: 'Si no lo pidió, no se lo dé a nadie. Nunca se lo pediremos por teléfono. Su código:',
  },
};

/** Where a code goes. */
interface Place {
  way: Way;
  to: string;
  purpose: Purpose;
}

/** When each code ends, by person, purpose and place. */
const openCodes = () => memoryOf({ userId: 'post' }).get('codes', () => new Map<string, number>());

const keyOf = ({ memberNumber }: DemoMember, { purpose, way, to }: Place) =>
  [memberNumber, purpose, way, to.trim().toLowerCase()].join(' ');

/** After somebody has got in, codes that are still on their way stop working, because others may find the letters. */
export function endCodesOf({ memberNumber }: DemoMember) {
  for (const key of openCodes().keys())
    if (key.startsWith(`${memberNumber} `) && !key.startsWith(`${memberNumber} contact `))
      openCodes().delete(key);
}

/** Sends a code, which replaces the last one for the same purpose and place. */
export function sendCode(
  member: DemoMember,
  { way, to, purpose }: Place,
  language = languageOf({ member, memory: memoryOf(member) }),
) {
  openCodes().set(keyOf(member, { way, to, purpose }), Date.now() + VALID_FOR[way]);
  const { title, why, until, warning } = WORDS[language];
  sendTo(member, {
    way,
    to,
    title: title[purpose],
    text: [why[purpose], until[way], warning, CODE].join(' '),
  });
}

/** Too many codes were wrong. The one that was sent still works afterwards. */
interface Locked {
  minutes: number;
}

/** Checks the code for this place. Each code works once. */
export function checkCode(
  member: DemoMember,
  code: string,
  place: Place,
): 'right' | 'wrong' | 'expired' | Locked {
  const key = keyOf(member, place);
  const tries = { memberNumber: `${place.purpose} codes of ${member.memberNumber}` };
  const isOpen = (openCodes().get(key) ?? 0) > Date.now();
  const isRight = code === CODE;
  const minutes = isOpen ? countTry(tries, isRight) : minutesLocked(tries);
  if (minutes) return { minutes };
  if (!isOpen) return 'expired';
  if (isRight) openCodes().delete(key);
  return isRight ? 'right' : 'wrong';
}
