import type { Dispatch } from 'redux';
import { onActivity } from '@/native/input/activity';
import { tellOtherTabs } from '@/native/page/otherTabs';
import { leaveAll } from '@/navigation/unsent';
import { login } from './login';
import { signOut } from './signOut';
import { getTokenOwner } from './tokens';

interface Leaving {
  /** Tells the sign-in page why it opens. */
  origin?: Parameters<typeof signOut>[1];
  /** Called once the member has agreed. */
  onLeave?: () => void;
  /** Asked before anything else. */
  question?: (leave: () => void) => void;
}

/** In milliseconds. */
const PATIENCE = 15_000;

/**
 * Signs out, once the member has agreed to lose what they have written. If nobody touches the app while a question
 * is open, they have probably left: then the session ends by itself, and what they have written waits for them.
 */
export function askAndSignOut(dispatch: Dispatch, { origin, onLeave, question }: Leaving = {}) {
  const stopWaiting = () => {
    clearTimeout(timer);
    stopListening();
  };
  const timer = setTimeout(() => {
    stopListening();
    tellOtherTabs('signedOut', getTokenOwner());
    dispatch(login.actions.sessionIdle());
  }, PATIENCE);
  const stopListening = onActivity(stopWaiting);
  const leave = () => {
    stopWaiting();
    onLeave?.();
    signOut(dispatch, origin);
  };
  if (question) question(() => askAndSignOut(dispatch, { origin, onLeave }));
  else leaveAll(leave);
}
