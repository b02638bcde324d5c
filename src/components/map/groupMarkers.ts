import type { Position } from './region';

export interface MapMarker {
  id: string;
  /** The text on the marker: its number in the list. */
  label: string;
  /** Follows in bold: the price. */
  value?: string;
  /** Whose place it is. Screen readers add it to the text on the marker. */
  name?: string;
}

export type PlacedMarker = MapMarker & Position;

/** Markers that would cover each other are drawn as one. */
export interface MarkerGroup extends Position {
  markers: readonly PlacedMarker[];
  chosen?: PlacedMarker;
}

export interface Size {
  width: number;
  height: number;
}

/** The highest zoom of the map. */
export const NEAREST = 18;

const TILE = 512;

/** The position of a place on the map of the whole world, in points. */
const pointOf = ({ latitude, longitude }: Position, zoom: number) => {
  const side = TILE * 2 ** zoom;
  const north = Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
  return { x: ((longitude + 180) / 360) * side, y: (0.5 - north / (2 * Math.PI)) * side };
};

interface Room {
  zoom: number;
  /** The size of a sign with one number. */
  size: Size;
  chosen?: string;
  /** The width of a group's sign, which has more text. */
  widthOf?: (group: MarkerGroup) => number;
}

/** In the order of the list. A group is drawn at its chosen marker, or else at its first. */
export function groupMarkers(
  markers: readonly PlacedMarker[],
  { zoom, size, chosen, widthOf = () => size.width }: Room,
): MarkerGroup[] {
  const isChosen = ({ id }: PlacedMarker) => id === chosen;
  const covers = (a: Position, b: Position) => {
    const [one, other] = [pointOf(a, zoom), pointOf(b, zoom)];
    return Math.abs(one.x - other.x) < size.width && Math.abs(one.y - other.y) < size.height;
  };
  const places: PlacedMarker[] = [];
  const groups = new Map<PlacedMarker, PlacedMarker[]>();
  const placeOf = (marker: PlacedMarker) => places.find(place => covers(place, marker));
  for (const marker of [...markers.filter(isChosen), ...markers]) if (!placeOf(marker)) places.push(marker);
  for (const marker of markers) {
    const place = placeOf(marker) ?? marker;
    groups.set(place, [...(groups.get(place) ?? []), marker]);
  }
  const found = [...groups].map(
    ([{ latitude, longitude }, members]): MarkerGroup => ({
      latitude,
      longitude,
      markers: members,
      chosen: members.find(isChosen),
    }),
  );
  const coversSign = (one: MarkerGroup, other: MarkerGroup) => {
    const [a, b] = [pointOf(one, zoom), pointOf(other, zoom)];
    const width = (widthOf(one) + widthOf(other)) / 2;
    return Math.abs(a.x - b.x) < width && Math.abs(a.y - b.y) < size.height;
  };
  return withoutCovered(found, coversSign);
}

/** Joins groups whose signs cover each other until none do. A joined sign may be larger and cover others. */
function withoutCovered(
  groups: readonly MarkerGroup[],
  covers: (one: MarkerGroup, other: MarkerGroup) => boolean,
): MarkerGroup[] {
  for (const [place, one] of groups.entries()) {
    const other = groups.slice(place + 1).find(next => covers(one, next));
    if (!other) continue;
    const { latitude, longitude } = other.chosen ? other : one;
    const joined = {
      latitude,
      longitude,
      markers: [...one.markers, ...other.markers],
      chosen: one.chosen ?? other.chosen,
    };
    const rest = groups.filter(group => group !== other);
    return withoutCovered(
      rest.map(group => (group === one ? joined : group)),
      covers,
    );
  }
  return [...groups];
}

/** Whether zooming in separates its markers. At the same address, they stay together. */
export const canOpen = ({ markers }: MarkerGroup, size: Size) =>
  groupMarkers(markers, { zoom: NEAREST, size }).length > 1;
