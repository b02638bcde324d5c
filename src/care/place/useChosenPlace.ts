import { useDispatch, useSelector } from 'react-redux';
import type { SelectedLocation } from '../calls/searchState';
import { getHomeAddress } from '../select/memberAddresses';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

/** The place of the search, and functions to change it. */
export function useChosenPlace() {
  const dispatch = useDispatch();
  const place = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation);
  const home = useSelector(getHomeAddress);

  const choose = (next: SelectedLocation) => {
    dispatch(actions.changeIsCurrentLocationOn(next.selectedLocation === 'currentLocation'));
    dispatch(actions.actionChangeSelectedLocation(next));
    dispatch(actions.actionChangeCustomLocation(next.address));
  };
  const goHome = home ? () => choose({ address: home, selectedLocation: 'homeLocation' }) : undefined;
  return { place, choose, goHome };
}
