import { useDispatch, useSelector } from 'react-redux';
import { getPermanentAddress, type SearchAddress } from '../selectors';
import type { SelectedLocation } from '../slice/searchState';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

/** "12 Harbor Street Linden, KX 90012" */
const addressText = ({ addressLine1, addressLine2, city, state, zipCode }: SearchAddress) =>
  [addressLine1, addressLine2, city && `${city},`, state, zipCode].filter(Boolean).join(' ');

/** Where the member searches, and the way to another place. */
export function useChosenPlace() {
  const dispatch = useDispatch();
  const place = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation);
  const home = useSelector(getPermanentAddress).find(({ type, addressLine1 }) => type && addressLine1);

  const choose = (next: SelectedLocation) => {
    dispatch(actions.changeIsCurrentLocationOn(next.selectedLocation === 'currentLocation'));
    dispatch(actions.actionChangeSelectedLocation(next));
    dispatch(actions.actionChangeCustomLocation(next.address));
  };
  /** Left out where nobody knows their address. */
  const goHome = home && (() => choose({ address: addressText(home), selectedLocation: 'homeLocation' }));
  return { place, choose, goHome };
}
