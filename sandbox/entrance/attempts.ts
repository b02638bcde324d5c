import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

const VALID_FOR = 60 * 60_000;

/** Somebody who has said who they are, and may have proven it, but isn't signed in yet. */
export interface Attempt {
  member: DemoMember;
  purpose: 'password' | 'register';
  endsAt: number;
  /** Whether they know the last four digits of the member's social security number, which aren't on any ID card. */
  knowsMore: boolean;
  isProven: boolean;
}

const attempts = () => memoryOf({ userId: 'entrance' }).get('attempts', () => new Map<string, Attempt>());

export function openAttempt(member: DemoMember, purpose: Attempt['purpose'], knowsMore = false) {
  const token = randomUUID();
  attempts().set(token, { member, purpose, endsAt: Date.now() + VALID_FOR, knowsMore, isProven: false });
  return token;
}

/** Undefined if the token has expired, or never existed. */
export function attemptOf(token: unknown): Attempt | undefined {
  const attempt = attempts().get(String(token));
  return attempt && attempt.endsAt > Date.now() ? attempt : undefined;
}

/** Ends all attempts after one of them has succeeded, so that nobody else who knows the same details gets in too. */
export function endAttemptsOf(member: DemoMember) {
  for (const [token, attempt] of attempts()) if (attempt.member === member) attempts().delete(token);
}
