import { useDispatch, useSelector } from 'react-redux';
import { getPermanentAddress, type SearchAddress } from '../selectors';
import type { SelectedLocation } from '../slice/searchState';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

/** "12 Harbor Street Linden, KX 90012" */
const addressText = ({ addressLine1, addressLine2, city, state, zipCode }: SearchAddress) =>
  [addressLine1, addressLine2, city && `${city},`, state, zipCode].filter(Boolean).join(' ');

/** Nothing where nobody knows it. */
export function getHomeAddress(root: object) {
  const home = getPermanentAddress(root).find(({ type, addressLine1 }) => type && addressLine1);
  return home && addressText(home);
}

/** Where the member searches, and the way to another place. */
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
