import { myCareTeam } from '../state';

/** Where the search begins on the map, as far as that is known. */
export function getPosition(root: object) {
  const { isCurrentLocationOn, currentLocation, geocodeData } = myCareTeam.read(root);
  return isCurrentLocationOn ? (currentLocation ?? geocodeData) : (geocodeData ?? currentLocation);
}
