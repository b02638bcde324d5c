import type { Store } from 'redux';
import { endVisit } from '@/session/tokens';
import { registration, resetPassword } from '../state';

/**
 * For members who turn back after they have proven who they are. They may leave the device there, and the next person must
 * find neither their proof nor a new password that is still being sent.
 */
export function forgetProof({ dispatch, getState }: Store<object>) {
  if (![registration, resetPassword].some(({ read }) => read(getState()).token)) return;
  dispatch(registration.actions.forgetProof());
  endVisit();
}
