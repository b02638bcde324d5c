import type { VerificationAnswer } from '@/services/member/contactData';
import type { StandardFailure } from '@/slices/call';
import type { Outcome } from '@/slices/flowMiddleware';

const MINUTE = 60_000;
const TOO_MANY_TRIES = 429;

/**
 * Whether the plan has accepted the change. All status fields in the answer must say so. Undefined if there are none.
 */
export function isTaken(answer: VerificationAnswer | null | undefined): boolean | undefined {
  const { statusCode, status, responseCode } = answer ?? {};
  const marks = [
    [statusCode, '200'],
    [status, '000'],
    [responseCode, '0'],
  ].filter(([mark]) => mark !== undefined);
  return marks.length ? marks.every(([mark, yes]) => String(mark) === yes) : undefined;
}

/** The plan's answer, even if its status is a failure. */
export function answerIn(
  outcome: Outcome<VerificationAnswer, StandardFailure>,
): VerificationAnswer | undefined {
  if (outcome.ended === 'succeeded') return outcome.answer ?? undefined;
  const { response } = (outcome.ended === 'failed' ? outcome.failure : null) ?? {};
  return response?.data as VerificationAnswer | undefined;
}

export const isExpired = (answer: VerificationAnswer | undefined) =>
  typeof answer?.data === 'object' && /expired/i.test(answer.data.message ?? '');

/** After too many attempts, the time of the next one. Undefined if there is no limit or the plan doesn't say. */
export function lockIn(failure: unknown): { minutes?: number; lockedUntil?: Date } | undefined {
  const { response } = (failure as StandardFailure | undefined) ?? {};
  if (response?.status !== TOO_MANY_TRIES) return undefined;
  const minutes = (response.data as { data?: { retryAfterMinutes?: number } } | undefined)?.data
    ?.retryAfterMinutes;
  return minutes ? { minutes, lockedUntil: new Date(Date.now() + minutes * MINUTE) } : {};
}
