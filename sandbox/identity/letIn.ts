import { isPassword, memberOf, userIdOf } from '../members/accounts';
import { countTry, passwordOf } from '../post/tries';
import type { SignInError } from './signInPage';

/** Returns the account if the password is right, or else the reason for refusing it. */
export function letIn(
  userId: string,
  password: string,
): { accountId: string } | { error: SignInError; minutes?: number } {
  const member = memberOf(userId);
  const accountId = member && userIdOf(member);
  if (!accountId) return { error: 'unknown' };
  const isRight = isPassword(member, password);
  const minutes = countTry(passwordOf(member), isRight);
  if (minutes) return { error: 'locked', minutes };
  return isRight ? { accountId } : { error: 'wrong' };
}
