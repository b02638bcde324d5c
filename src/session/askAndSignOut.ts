import type { Dispatch } from 'redux';
import { leaveSession } from '@/navigation/unsent';
import { signOut } from './signOut';

interface Leaving {
  /** Tells the sign-in page why it opens. */
  origin?: Parameters<typeof signOut>[1];
  /** Called once the member has agreed. */
  onLeave?: () => void;
}

/** Signs out. What members have written waits for them, so they are only asked about what can't. */
export const askAndSignOut = (dispatch: Dispatch, { origin, onLeave }: Leaving = {}) =>
  leaveSession(() => {
    onLeave?.();
    signOut(dispatch, origin);
  });
