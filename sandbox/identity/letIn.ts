import type { Context } from 'hono';
import { endProofsOf } from '../entrance/attempts';
import { isKnownNetwork, knowNetwork, networkOf } from '../entrance/network';
import { isPassword, memberOf, userIdOf } from '../members/accounts';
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
  const isKnownHere = isKnownNetwork(member, context);
  const everywhere = passwordOf(member, 'everywhere');
  // Strangers who guess elsewhere don't lock out the member.
  const guessed = isKnownHere ? passwordOf(member, networkOf(context).memberNumber) : everywhere;
  const isLocked = minutesLocked(guessed) > 0;
  // Always checks the password, because a faster answer would reveal who has never signed in here.
  const isRight = isPassword(member, password) && !isLocked;
  // One person who guesses would lock out everybody on their network. So members who have signed in there before can
  // still do so, until too many of their passwords have been guessed as well.
  const known = networkOf(context, 'known passwords');
  const mayEnter = isRight && (!minutesOfNetwork || (isKnownHere && !minutesLocked(known)));
  // A right password that is refused counts and looks like a wrong one. Otherwise, it could be used from elsewhere.
  if (isKnownHere && !isLocked) countTry(guessed, mayEnter);
  // Wrong ones always count here, also during a lock. Otherwise, a second network would bring more attempts, and longer
  // locks would show a stranger from where the member signs in.
  if (!mayEnter || !minutesLocked(everywhere)) countTry(everywhere, mayEnter);
  if (!mayEnter) {
    if (!minutesOfNetwork) countTry(network, false);
    // One locked account mustn't use up the tries of all others.
    else if (isKnownHere && !isLocked && !minutesLocked(known)) countTry(known, false);
    if (minutesOfNetwork) return { error: 'networkLocked', minutes: minutesOfNetwork };
    // The lock of the known networks would tell a stranger whether the member has ever signed in from this one.
    const minutes = minutesLocked(everywhere);
    return { error: minutes ? 'locked' : 'wrong', minutes };
  }
  knowNetwork(member, context);
  endProofsOf(member);
  return { accountId };
}
