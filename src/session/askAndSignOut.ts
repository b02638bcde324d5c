import type { Dispatch } from 'redux';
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

/** Signs out, once the member has agreed to lose what they have written. */
export function askAndSignOut(dispatch: Dispatch, { origin, onLeave }: Leaving = {}) {
  const leave = () => {
    onLeave?.();
    signOut(dispatch, origin);
  };
  const end = () => {
    tellOtherTabs('signedOut', getTokenOwner());
    dispatch(login.actions.sessionIdle());
  };
  leaveAll(leave, { end });
}
