import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import type { Conduct, DemoMethod } from './premiums';

interface TestCard {
  about: string;
  brand: string;
  conduct?: Conduct;
  /** How many milliseconds it takes to get the token. */
  slow?: number;
  hasExpired?: boolean;
}

/** All other numbers with a valid check digit pay. */
export const TEST_CARDS: Readonly<Record<string, TestCard>> = {
  '4111111111111111': { about: 'pays', brand: 'Visa' },
  '5100000000000016': { about: 'pays', brand: 'Mastercard' },
  '4000000000000127': { about: 'is refused when it should pay', brand: 'Visa', conduct: 'refuses' },
  '4000000000000341': { about: 'has run out', brand: 'Visa', hasExpired: true },
  '4000000000000564': { about: 'takes 8 seconds to be checked', brand: 'Visa', slow: 8000 },
  '4000000000000788': {
    about: 'pays after a second look of 20 seconds',
    brand: 'Visa',
    conduct: 'is looked at',
  },
  '4000000000000903': {
    about: 'pays when it is asked the third time',
    brand: 'Visa',
    conduct: 'fails twice',
  },
};

export function hasRightCheckDigit(number: string): boolean {
  const digits = [...number].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const counted = place % 2 ? digit * 2 : digit;
    return total + (counted > 9 ? counted - 9 : counted);
  }, 0);
  return sum % 10 === 0;
}

interface Token {
  method: DemoMethod;
  /** The person who used it first. */
  payer?: DemoMember;
}

const tokens = () => memoryOf({ userId: 'card processor' }).get('tokens', () => new Map<string, Token>());

/** Stores a token without the full number, because nobody needs more than its last four digits. */
export function keepToken(method: DemoMethod): string {
  const id = `tok_${randomUUID()}`;
  tokens().set(id, { method });
  return id;
}

/**
 * What the plan learns about a token. It only pays for the person who used it first: if they paid somebody else's
 * premium, that person can read the token in their list of payments.
 */
export function methodBehind(token: string, payer?: DemoMember) {
  const known = tokens().get(token);
  if (known && payer) known.payer ??= payer;
  return !payer || known?.payer === payer ? known?.method : undefined;
}

export const payerWith = (token: string) => tokens().get(token)?.payer;
