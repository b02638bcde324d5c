import type { Position } from './region';

export interface MapMarker {
  id: string;
  /** What stands on it: the number in the list. */
  label: string;
  /** In bold after it: the price. */
  value?: string;
  /** What a screen reader calls it. Without a name it reads what stands there. */
  name?: string;
}

export type PlacedMarker = MapMarker & Position;

/** Markers that would cover each other share one. */
export interface MarkerGroup extends Position {
  markers: readonly PlacedMarker[];
  chosen?: PlacedMarker;
}

export interface Size {
  width: number;
  height: number;
}

/** As near as the map comes. */
export const NEAREST = 18;

const TILE = 512;

/** Where a place stands on the whole map, in points. */
const pointOf = ({ latitude, longitude }: Position, zoom: number) => {
  const side = TILE * 2 ** zoom;
  const north = Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
  return { x: ((longitude + 180) / 360) * side, y: (0.5 - north / (2 * Math.PI)) * side };
};

/** In the order of the list. A group stands where its chosen marker does, or else its first. */
export function groupMarkers(
  markers: readonly PlacedMarker[],
  { zoom, size, chosen }: { zoom: number; size: Size; chosen?: string },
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
  return [...groups].map(([{ latitude, longitude }, members]) => ({
    latitude,
    longitude,
    markers: members,
    chosen: members.find(isChosen),
  }));
}

/** Whether its markers come apart when the map comes nearer. At one address they never do. */
export const canOpen = ({ markers }: MarkerGroup, size: Size) =>
  groupMarkers(markers, { zoom: NEAREST, size }).length > 1;
