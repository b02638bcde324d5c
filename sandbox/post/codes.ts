import type { Language } from '../../src/services/member/session';
import { provenPlace } from '../entrance/placesBefore';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { onFile, sendTo, type Way } from './post';
import { countTry, minutesLocked } from './tries';

/** Every code is this one, so that everybody can try the app. Any other is wrong. */
const CODE = '123456';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** A letter is on its way for days. */
const VALID_FOR: Readonly<Record<Way, number>> = { email: 15 * MINUTE, text: 15 * MINUTE, letter: 30 * DAY };

const WORDS: Readonly<Record<Language, { title: string; text: string; until: Record<Way, string> }>> = {
  en: {
    title: 'Your code: [code]',
    text: 'Enter it in the app to show that it’s you. [until] We never ask you for it on the phone.',
    until: {
      email: 'It works for 15 minutes.',
      text: 'It works for 15 minutes.',
      letter: 'It works for 30 days.',
    },
  },
  es: {
    title: 'Su código: [code]',
    text: 'Escríbalo en la aplicación para mostrar que es usted. [until] Nunca se lo pediremos por teléfono.',
    until: {
      email: 'Sirve durante 15 minutos.',
      text: 'Sirve durante 15 minutos.',
      letter: 'Sirve durante 30 días.',
    },
  },
};

/** Where a code goes: to what the plan has on file, unless it is to prove a new address or number. */
interface Place {
  way: Way;
  to?: string;
}

/** When each code ends, by the person and by where it went. A letter counts wherever they live by then. */
const openCodes = () => memoryOf({ userId: 'post' }).get('codes', () => new Map<string, number>());

const keyOf = ({ memberNumber }: DemoMember, way: Way, to: string) =>
  `${memberNumber} ${way} ${way === 'letter' ? '' : to.trim().toLowerCase()}`;

/** Nobody floods somebody else's mail with codes: each that is sent counts, until one was right. */
const codesFor = ({ memberNumber }: DemoMember) => ({ memberNumber: `codes for ${memberNumber}` });

/** For how many minutes this person gets no code. The last one that was sent may still be right. */
export const minutesToNextCode = (member: DemoMember) =>
  Math.max(minutesLocked(member), minutesLocked(codesFor(member)));

/** One more that was asked for. */
export const countCode = (member: DemoMember) => countTry(codesFor(member), false);

/** Sends a person a code. The one that went to the same place before counts no longer. */
export function sendCode(member: DemoMember, { way, to = onFile[way](member) }: Place) {
  countCode(member);
  openCodes().set(keyOf(member, way, to), Date.now() + VALID_FOR[way]);
  const { title, text, until } = WORDS[languageOf({ member, memory: memoryOf(member) })];
  sendTo(member, {
    way,
    to,
    title: title.replace('[code]', CODE),
    text: text.replace('[until]', until[way]),
  });
}

type CodeResult = 'right' | 'wrong' | 'expired' | 'locked';

/** Whether this is the code that went there. A right one counts once. `minutesLocked` tells how long "locked" lasts. */
export function checkCode(
  member: DemoMember,
  code: string,
  { way, to = onFile[way](member) }: Place,
): CodeResult {
  if (minutesLocked(member)) return 'locked';
  const key = keyOf(member, way, to);
  if ((openCodes().get(key) ?? 0) < Date.now()) return 'expired';
  const isRight = code === CODE;
  // Whoever holds an open phone proves places of their own. That gives them no more guesses at the member's.
  if (!isRight) countTry(member, false);
  else if (key === keyOf(member, way, provenPlace(member, way)))
    for (const counted of [member, codesFor(member)]) countTry(counted, true);
  if (isRight) openCodes().delete(key);
  if (minutesLocked(member)) return 'locked';
  return isRight ? 'right' : 'wrong';
}
