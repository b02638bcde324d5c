import { memoryOf } from '../memory';

interface SignIn {
  userId: string;
  startedAt: number;
  hasEnded: boolean;
}

/** By the name that all tokens of one sign-in carry. */
const signIns = () => memoryOf({ userId: 'identity' }).get('signIns', () => new Map<string, SignIn>());

export function noteSignIn(session: string, userId: string, startedAt = Date.now()) {
  if (session && !signIns().has(session)) {
    signIns().set(session, { userId, startedAt, hasEnded: false });
  }
}

export const hasEnded = (session = '') => signIns().get(session)?.hasEnded === true;

const JUST = 5 * 60_000;

/** Whether the password was given a moment ago. Renewing a token asks for none. */
export const hasJustStarted = (session: string) =>
  Date.now() - (signIns().get(session)?.startedAt ?? 0) < JUST;

export function endSignIn(session: string) {
  const known = signIns().get(session);
  if (known) known.hasEnded = true;
}

/** Whoever knew the old password is in no longer. `besides` is the sign-in that has chosen the new one. */
export function endSignInsOf(userId: string, besides = '') {
  for (const [session, signIn] of signIns())
    if (signIn.userId === userId && session !== besides) signIn.hasEnded = true;
}
