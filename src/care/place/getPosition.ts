import { myCareTeam } from '../state';

/** The starting position for the search on the map, if known. */
export function getPosition(root: object) {
  const { isCurrentLocationOn, currentLocation, geocodeData } = myCareTeam.read(root);
  return isCurrentLocationOn ? (currentLocation ?? geocodeData) : (geocodeData ?? currentLocation);
}
