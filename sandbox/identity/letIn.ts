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

/** Who has told their password, or why nobody is let in. */
export function letIn(context: Context, userId: string, password: string): { accountId: string } | Refusal {
  const member = memberOf(userId);
  const accountId = member && userIdOf(member);
  // Common passwords may be tried with one user ID after the other.
  const network = networkOf(context, 'passwords');
  const minutesOfNetwork = minutesLocked(network);
  if (!accountId) {
    if (minutesOfNetwork) return { error: 'networkLocked', minutes: minutesOfNetwork };
    countTry(network, false);
    // The page lists everybody anyway. Where it doesn't, this has to read like a wrong password.
    return { error: 'unknown' };
  }
  const guessed = passwordOf(member);
  // It is looked at in any case: an answer that comes sooner would tell who has never been here.
  const isRight = isPassword(member, password) && !minutesLocked(guessed);
  // One phone that guesses would keep everybody on its network out. Who has been here may still come in, until too many
  // of their passwords were guessed as well.
  const isKnownHere = networksOf(member).has(network.memberNumber);
  const known = networkOf(context, 'known passwords');
  const mayEnter = isRight && (!minutesOfNetwork || (isKnownHere && !minutesLocked(known)));
  // A right one that lets nobody in counts and reads as a wrong one, or it could be used from elsewhere.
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
