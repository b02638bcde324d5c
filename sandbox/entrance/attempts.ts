import { randomUUID } from 'node:crypto';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import { endCodesOf } from '../post/codes';

const VALID_FOR = 60 * 60_000;
/** Whoever comes next could answer the questions or choose the password on a page that was left open. */
const TO_CHOOSE_PASSWORD = 15 * 60_000;
/** For the right code, if its answer was lost. */
const TO_ASK_AGAIN = 2 * 60_000;

/** Somebody who has said who they are, and may have proven it, but isn't signed in yet. */
export interface Attempt {
  member: DemoMember;
  purpose: 'password' | 'register';
  endsAt: number;
  /** Whether they know the last four digits of the member's social security number, which aren't on any ID card. */
  knowsMore: boolean;
  isProven: boolean;
  /** What has proven it. The same code gets the same answer again, if that was lost. */
  proof?: { code: string; token: string; endsAt: number };
}

const attempts = () => memoryOf({ userId: 'entrance' }).get('attempts', () => new Map<string, Attempt>());

function keep(attempt: Attempt) {
  const token = randomUUID();
  attempts().set(token, attempt);
  return token;
}

export const openAttempt = (member: DemoMember, purpose: Attempt['purpose'], knowsMore = false) =>
  keep({
    member,
    purpose,
    endsAt: Date.now() + (knowsMore ? TO_CHOOSE_PASSWORD : VALID_FOR),
    knowsMore,
    isProven: false,
  });

/** Undefined if the token has expired, or never existed. */
export function attemptOf(token: unknown): Attempt | undefined {
  const attempt = attempts().get(String(token));
  return attempt && attempt.endsAt > Date.now() ? attempt : undefined;
}

/**
 * Returns the token that proves who somebody is. The one before doesn't: if this answer is lost, they may leave, and the
 * next person could find it in the browser.
 */
export function prove(attempt: Attempt, code?: string) {
  const endsAt = attempt.purpose === 'password' ? Date.now() + TO_CHOOSE_PASSWORD : attempt.endsAt;
  const proven: Attempt = { ...attempt, endsAt, isProven: true };
  const token = keep(proven);
  if (code) attempt.proof = proven.proof = { code, token, endsAt: Date.now() + TO_ASK_AGAIN };
  return token;
}

/** For a code that has been right before. */
export function provenAgain({ isProven, proof }: Attempt, code: string) {
  const isSame = proof?.code === code && (isProven || Date.now() < proof.endsAt);
  return isSame ? proof.token : undefined;
}

function end(member: DemoMember, isOver: (attempt: Attempt) => boolean) {
  endCodesOf(member);
  for (const [token, attempt] of attempts())
    if (attempt.member === member && isOver(attempt)) attempts().delete(token);
}

/** After somebody has chosen a password: they may have left attempts open elsewhere, and codes are still on their way. */
export const endAttemptsOf = (member: DemoMember) => end(member, () => true);

/**
 * After a sign-in. Attempts that haven't proven anything go on: whoever has an ID card could otherwise see when its member
 * signs in.
 */
export const endProofsOf = (member: DemoMember) => end(member, ({ isProven }) => isProven);
