import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { registration } from '../state';

/**
 * For a first page. Members may go back there after they have proven who they are, and leave: it looks as if nothing had
 * happened yet, so the next person must not find their proof.
 */
export function useNoProof() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(registration.actions.forgetProof());
  }, [dispatch, isFocused]);
}
