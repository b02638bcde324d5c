import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { flowEnded, flowPaused, flowResumed } from '@/slices/actions';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';

/**
 * Costs go on loading while the member looks at a doctor or at the map. They rest while another feature covers the
 * search, and end with it.
 */
export function useCostsWhileShown() {
  const dispatch = useDispatch();
  const isShown = useIsFocused();
  useEffect(() => {
    dispatch((isShown ? flowResumed : flowPaused)(loadCosts.type));
  }, [isShown, dispatch]);
  useEffect(
    () => () => {
      dispatch(flowEnded(loadCosts.type));
      dispatch(myCareTeam.actions.changeCostWait(null));
    },
    [dispatch],
  );
}
