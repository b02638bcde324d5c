import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import { endCodesOf } from '../post/codes';

/** Somebody who has said who they are, and may have proven it, but isn't signed in yet. */
export interface Attempt {
  member: DemoMember;
  purpose: 'password' | 'register';
  /** Whether they know the last four digits of the member's social security number, which aren't on any ID card. */
  knowsMore: boolean;
  isProven: boolean;
  /** The code that has proven it. It gets the same answer again, if that was lost. */
  code?: string;
}

const attempts = () => memoryOf({ userId: 'entrance' }).get('attempts', () => new Map<string, Attempt>());

export function openAttempt(member: DemoMember, purpose: Attempt['purpose'], knowsMore = false) {
  const token = randomUUID();
  attempts().set(token, { member, purpose, knowsMore, isProven: false });
  return token;
}

export const attemptOf = (token: unknown) => attempts().get(String(token));

/** After somebody has chosen a password: other attempts end, and so do codes that are still on their way. */
export function endAttemptsOf(member: DemoMember) {
  endCodesOf(member);
  for (const [token, attempt] of attempts()) if (attempt.member === member) attempts().delete(token);
}
