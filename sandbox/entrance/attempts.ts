import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import { endCodesOf } from '../post/codes';

const VALID_FOR = 60 * 60_000;
/** Whoever comes next could choose the password on a page that was left open. */
const TO_CHOOSE_PASSWORD = 15 * 60_000;

/** Somebody who has said who they are, and may have proven it, but isn't signed in yet. */
export interface Attempt {
  member: DemoMember;
  purpose: 'password' | 'register';
  endsAt: number;
  /** Whether they know the last four digits of the member's social security number, which aren't on any ID card. */
  knowsMore: boolean;
  isProven: boolean;
  /** The code that has proven it. */
  code?: string;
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

export function prove(attempt: Attempt) {
  if (attempt.isProven) return;
  attempt.isProven = true;
  if (attempt.purpose === 'password') attempt.endsAt = Date.now() + TO_CHOOSE_PASSWORD;
}

/**
 * After somebody has got in, ends all attempts, which they may have left open elsewhere, and the codes that are still on
 * their way.
 */
export function endAttemptsOf(member: DemoMember) {
  endCodesOf(member);
  for (const [token, attempt] of attempts()) if (attempt.member === member) attempts().delete(token);
}
