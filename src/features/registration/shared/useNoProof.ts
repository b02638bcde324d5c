import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { endVisit } from '@/session/tokens';
import { registration, resetPassword } from '../state';

/**
 * For a first page. Members may go back there after they have proven who they are, and leave: it looks as if nothing had
 * happened yet, so the next person must find neither their proof nor a new password that is still being sent.
 */
export function useNoProof() {
  const { dispatch, getState } = useStore<object>();
  const isFocused = useIsFocused();
  useEffect(() => {
    const isProven = [registration, resetPassword].some(({ read }) => read(getState()).token);
    if (!isFocused || !isProven) return;
    dispatch(registration.actions.forgetProof());
    endVisit();
  }, [dispatch, getState, isFocused]);
}
