import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const VALID_FOR = 60 * 60_000;

/** Somebody on the way in who has said who they are, and maybe proven it. */
export interface Attempt {
  member: DemoMember;
  purpose: 'password' | 'register';
  endsAt: number;
  /** Whether they have told the last four digits of the member's social security number, which no ID card tells. */
  knowsMore: boolean;
  isProven: boolean;
}

const attempts = () => memoryOf({ userId: 'entrance' }).get('attempts', () => new Map<string, Attempt>());

export function openAttempt(member: DemoMember, purpose: Attempt['purpose'], knowsMore = false) {
  const token = randomUUID();
  attempts().set(token, { member, purpose, endsAt: Date.now() + VALID_FOR, knowsMore, isProven: false });
  return token;
}

/** Nothing where the token has expired, or never was one. */
export function attemptOf(token: unknown): Attempt | undefined {
  const attempt = attempts().get(String(token));
  return attempt && attempt.endsAt > Date.now() ? attempt : undefined;
}

/** Once somebody has got what they came for, nobody else who said the same gets it too. */
export function endAttemptsOf(member: DemoMember) {
  for (const [token, attempt] of attempts()) if (attempt.member === member) attempts().delete(token);
}
