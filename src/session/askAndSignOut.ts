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
}

/** In milliseconds. */
const PATIENCE = 15_000;

/**
 * Signs out, once the member has agreed to lose what they have written. If they have left without answering the
 * question, the session ends by itself, and what they have written waits for them.
 */
export function askAndSignOut(dispatch: Dispatch, { origin, onLeave }: Leaving = {}) {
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
  leaveAll(() => {
    stopWaiting();
    onLeave?.();
    signOut(dispatch, origin);
  });
}
