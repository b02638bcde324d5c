import type { Dispatch } from 'redux';
import { TIME_TO_ANSWER } from '@/native/device/timeToLeave';
import { whenUnused } from '@/native/input/whenUnused';
import { tellOtherTabs } from '@/native/page/otherTabs';
import { leaveAll } from '@/navigation/unsent';
import { login } from './login';
import { signOut } from './signOut';
import { getSession, getTokenOwner } from './tokens';

interface Leaving {
  /** Tells the sign-in page why it opens. */
  origin?: Parameters<typeof signOut>[1];
  /** Called once the member has agreed. */
  onLeave?: () => void;
  /** Asked before anything else. */
  question?: (leave: () => void, stay: () => void) => void;
}

/**
 * Signs out, once the member has agreed to lose what they have written. If nobody touches the app while a question
 * is open, they have probably left: then the session ends by itself, and what they have written waits for them.
 */
export function askAndSignOut(dispatch: Dispatch, { origin, onLeave, question }: Leaving = {}) {
  const session = getSession();
  const end = () => {
    stopWaiting();
    // It may have ended in another way, and the next one may be somebody else's.
    if (getSession() !== session) return;
    tellOtherTabs('signedOut', getTokenOwner());
    dispatch(login.actions.sessionIdle());
  };
  // A touch is no answer: it may be the second click of a double click.
  const stopWaiting = whenUnused(TIME_TO_ANSWER, end);

  const leave = () => {
    stopWaiting();
    onLeave?.();
    signOut(dispatch, origin);
  };
  const askFurther = () => {
    stopWaiting();
    askAndSignOut(dispatch, { origin, onLeave });
  };
  if (question) question(askFurther, stopWaiting);
  else leaveAll(leave, { stay: stopWaiting, end });
}
