import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { myCareTeam } from '../state';

/** Ends the search for a scan that earns a reward when the member leaves finding care. */
export function useEndShopping() {
  const { dispatch, getState } = useStore<object>();
  useEffect(
    () => () => {
      if (myCareTeam.read(getState()).shoppableMode) dispatch(myCareTeam.actions.resetShoppableMode());
    },
    [dispatch, getState],
  );
}
