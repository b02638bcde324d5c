import { memoryOf } from '../memory';

interface SignIn {
  userId: string;
  startedAt: number;
  hasEnded: boolean;
}

/** By session, which all tokens of a sign-in contain. */
const signIns = () => memoryOf({ userId: 'identity' }).get('signIns', () => new Map<string, SignIn>());

export function noteSignIn(session: string, userId: string, startedAt = Date.now()) {
  if (session && !signIns().has(session)) {
    signIns().set(session, { userId, startedAt, hasEnded: false });
  }
}

/** The user ID in a session that goes on. */
export function whoIsIn(session: string) {
  const signIn = signIns().get(session);
  return signIn && !signIn.hasEnded ? signIn.userId : undefined;
}

export const hasEnded = (session = '') => signIns().get(session)?.hasEnded === true;

const JUST = 5 * 60_000;

/** Whether the password was entered a few minutes ago. Renewing a token doesn't count. */
export const hasJustStarted = (session: string) =>
  Date.now() - (signIns().get(session)?.startedAt ?? 0) < JUST;

export function endSignIn(session: string) {
  const known = signIns().get(session);
  if (known) known.hasEnded = true;
}

/** Signs out everybody who knew the old password. `besides` is the session in which the new one was chosen. */
export function endSignInsOf(userId: string, besides = '') {
  for (const [session, signIn] of signIns())
    if (signIn.userId === userId && session !== besides) signIn.hasEnded = true;
}
