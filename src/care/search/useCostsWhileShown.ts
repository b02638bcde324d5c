import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { flowEnded, flowPaused, flowResumed } from '@/slices/actions';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';

/**
 * Keeps loading costs while the member looks at a doctor or at the map. Pauses while another feature covers the search,
 * and stops when the search closes.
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
