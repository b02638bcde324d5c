import { useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';

/** The starting point of the search on the map: the place that the member named, their home, or their position. */
export function useOwnPlace() {
  const { ownHome, ownPosition } = useTexts('providerSearch');
  const place = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation);
  const onMap = useSelector((root: object) => myCareTeam.read(root).geocodeData);
  if (!place) return undefined;
  const { address, selectedLocation } = place;
  if (selectedLocation !== 'currentLocation')
    return onMap ? { ...onMap, label: selectedLocation === 'homeLocation' ? ownHome : address } : undefined;
  const [latitude, longitude] = address.split(',');
  return { latitude, longitude, label: ownPosition };
}
