import type { Context } from 'hono';
import { endProofsOf } from '../entrance/attempts';
import { knowNetwork } from '../entrance/network';
import { isPassword, memberOf, userIdOf } from '../members/accounts';
import { countTry, minutesLocked, passwordOf } from '../post/tries';
import type { SignInError } from './signInPage';

/** Returns the account if the password is right, or else the reason for refusing it. */
export function letIn(
  context: Context,
  userId: string,
  password: string,
): { accountId: string } | { error: SignInError; minutes?: number } {
  const member = memberOf(userId);
  const accountId = member && userIdOf(member);
  if (!accountId) return { error: 'unknown' };
  const guessed = passwordOf(member, 'everywhere');
  const isRight = !minutesLocked(guessed) && isPassword(member, password);
  countTry(guessed, isRight);
  const minutes = minutesLocked(guessed);
  if (!isRight) return { error: minutes ? 'locked' : 'wrong', minutes };
  knowNetwork(member, context);
  endProofsOf(member);
  return { accountId };
}
