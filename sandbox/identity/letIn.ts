import type { Context } from 'hono';
import { networkOf, networksOf } from '../entrance/network';
import { isPassword, memberOf, userIdOf } from '../members/accounts';
import { endCodesOf } from '../post/codes';
import { countTry, minutesLocked, passwordOf } from '../post/tries';
import type { SignInError } from './signInPage';

interface Refusal {
  error: SignInError;
  minutes?: number;
}

/** Returns the account if the password is right, or else the reason for refusing it. */
export function letIn(context: Context, userId: string, password: string): { accountId: string } | Refusal {
  const member = memberOf(userId);
  const accountId = member && userIdOf(member);
  // Also counted by network, because somebody may try common passwords with one user ID after the other.
  const network = networkOf(context, 'passwords');
  const minutesOfNetwork = minutesLocked(network);
  if (!accountId) {
    if (minutesOfNetwork) return { error: 'networkLocked', minutes: minutesOfNetwork };
    countTry(network, false);
    // This page lists all members anyway. A real one must treat this like a wrong password.
    return { error: 'unknown' };
  }
  const guessed = passwordOf(member);
  // Always checks the password, because a faster answer would reveal who has never signed in here.
  const isRight = isPassword(member, password) && !minutesLocked(guessed);
  // One person who guesses would lock out everybody on their network. So members who have signed in there before can
  // still do so, until too many of their passwords have been guessed as well.
  const isKnownHere = networksOf(member).has(network.memberNumber);
  const known = networkOf(context, 'known passwords');
  const mayEnter = isRight && (!minutesOfNetwork || (isKnownHere && !minutesLocked(known)));
  // A right password that is refused counts and looks like a wrong one. Otherwise, it could be used from elsewhere.
  if (!minutesLocked(guessed)) countTry(guessed, mayEnter);
  if (!mayEnter) {
    if (!minutesOfNetwork) countTry(network, false);
    else if (isKnownHere && !minutesLocked(known)) countTry(known, false);
    if (minutesOfNetwork) return { error: 'networkLocked', minutes: minutesOfNetwork };
    const minutes = minutesLocked(guessed);
    return { error: minutes ? 'locked' : 'wrong', minutes };
  }
  networksOf(member).add(network.memberNumber);
  endCodesOf(member);
  return { accountId };
}
