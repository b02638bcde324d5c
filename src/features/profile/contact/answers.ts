import type { VerificationAnswer } from '@/services/member/contactData';
import type { StandardFailure } from '@/slices/call';
import type { Outcome } from '@/slices/flowMiddleware';

const MINUTE = 60_000;
const TOO_MANY_TRIES = 429;

/** Whether the plan did it: each mark that it gives has to say so. Nothing where it gives none. */
export function isTaken(answer: VerificationAnswer | null | undefined): boolean | undefined {
  const { statusCode, status, responseCode } = answer ?? {};
  const marks = [
    [statusCode, '200'],
    [status, '000'],
    [responseCode, '0'],
  ].filter(([mark]) => mark !== undefined);
  return marks.length ? marks.every(([mark, yes]) => String(mark) === yes) : undefined;
}

/** What the plan answered, also where it called that a failure. */
export function answerIn(
  outcome: Outcome<VerificationAnswer, StandardFailure>,
): VerificationAnswer | undefined {
  if (outcome.ended === 'succeeded') return outcome.answer ?? undefined;
  const { response } = (outcome.ended === 'failed' ? outcome.failure : null) ?? {};
  return response?.data as VerificationAnswer | undefined;
}

export const isExpired = (answer: VerificationAnswer | undefined) =>
  typeof answer?.data === 'object' && /expired/i.test(answer.data.message ?? '');

/** After too many tries: when the next one counts, where the plan says so. */
export function lockIn(failure: unknown): { minutes?: number; lockedUntil?: Date } | undefined {
  const { response } = (failure as StandardFailure | undefined) ?? {};
  if (response?.status !== TOO_MANY_TRIES) return undefined;
  const minutes = (response.data as { data?: { retryAfterMinutes?: number } } | undefined)?.data
    ?.retryAfterMinutes;
  return minutes ? { minutes, lockedUntil: new Date(Date.now() + minutes * MINUTE) } : {};
}
