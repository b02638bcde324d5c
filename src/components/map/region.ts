export interface Position {
  latitude: number;
  longitude: number;
}

/** A part of the map: its centre, and its height and width in degrees. */
export interface Region extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** Coordinates as back ends send them: numbers, strings or nothing. */
export interface SentPosition {
  latitude?: number | string | null;
  longitude?: number | string | null;
}

const degrees = (sent: SentPosition['latitude'], most: number) => {
  const value = typeof sent === 'string' && sent.trim() ? Number(sent) : sent;
  return typeof value === 'number' && Math.abs(value) <= most ? value : undefined;
};

/** Undefined if a coordinate is missing. 0, 0 also means "unknown". */
export function positionOf(sent: SentPosition): Position | undefined {
  const latitude = degrees(sent.latitude, 90);
  const longitude = degrees(sent.longitude, 180);
  if (latitude === undefined || longitude === undefined) return undefined;
  return latitude === 0 && longitude === 0 ? undefined : { latitude, longitude };
}

/** In degrees, a few streets: enough to recognise the surroundings of a single place. */
const A_FEW_STREETS = 0.01;

/** The smallest region that contains all of them. */
export function regionAround(positions: readonly Position[], smallest = A_FEW_STREETS): Region | undefined {
  if (positions.length === 0) return undefined;
  const span = (values: number[]) => {
    const [low, high] = [Math.min(...values), Math.max(...values)];
    return { middle: (low + high) / 2, delta: Math.max(high - low, smallest) };
  };
  const up = span(positions.map(({ latitude }) => latitude));
  const along = span(positions.map(({ longitude }) => longitude));
  return {
    latitude: up.middle,
    longitude: along.middle,
    latitudeDelta: up.delta,
    longitudeDelta: along.delta,
  };
}

export type Bounds = [west: number, south: number, east: number, north: number];

/** Map projections end before the poles. */
const within = (value: number, most: number) => Math.min(Math.max(value, -most), most);

export const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Bounds => [
  within(longitude - longitudeDelta / 2, 180),
  within(latitude - latitudeDelta / 2, 85),
  within(longitude + longitudeDelta / 2, 180),
  within(latitude + latitudeDelta / 2, 85),
];

export type Edges = Readonly<Record<'top' | 'right' | 'bottom' | 'left', number>>;

/** What is visible between the covered edges of a map of this size. */
export function regionWithin(
  [west, south, east, north]: Bounds,
  edges: Edges,
  size: { width: number; height: number },
): Region {
  const perPoint = { along: (east - west) / size.width, up: (north - south) / size.height };
  return {
    latitude: (south + north + (edges.bottom - edges.top) * perPoint.up) / 2,
    longitude: (west + east + (edges.left - edges.right) * perPoint.along) / 2,
    latitudeDelta: north - south - (edges.top + edges.bottom) * perPoint.up,
    longitudeDelta: east - west - (edges.left + edges.right) * perPoint.along,
  };
}
