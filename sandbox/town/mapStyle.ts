/*
 * Turns the plan of the town into a style for a map library, once, when the module loads. Streets,
 * water, parks and districts become GeoJSON sources, with their spots converted from miles to
 * degrees, and the layers name the source that they draw. Layers are painted in the order of their
 * list, so a later one covers an earlier one.
 */
import { positionOf, type Spot } from './geometry';
import { districts, parks, riverLine, streets, water } from './streets';

const LAND = '#F1ECE7';
const STREET = '#FFFFFF';
/**
 * Curbs are the same lines as the streets, drawn wider and underneath. At zoom 14 a street is 5
 * wide on a curb of 7, which leaves an edge of 1 on both sides. All curbs of a kind come before
 * its streets, so crossings stay open.
 */
const CURB = '#E0DAD3';
const WATER = '#CFE4EF';
const PARK = '#DDE5D3';

/**
 * GeoJSON wants the longitude first, the other way round than `Spot` users may expect from
 * "latitude, longitude".
 */
const pointOf = (spot: Spot) => {
  const { latitude, longitude } = positionOf(spot);
  return [Number(longitude.toFixed(6)), Number(latitude.toFixed(6))];
};

const lineOf = (line: readonly Spot[]) => ({ type: 'LineString', coordinates: line.map(pointOf) });
/**
 * A ring has to end where it starts, so the first spot is repeated. The extra brackets are there
 * because a polygon is a list of rings.
 */
const areaOf = (outline: readonly Spot[]) => ({
  type: 'Polygon',
  coordinates: [[...outline, ...outline.slice(0, 1)].map(pointOf)],
});
/**
 * The average of the spots, not the exact center of the area. It needs at least one spot, as it
 * divides by their number.
 */
const middleOf = (spots: readonly Spot[]): Spot => [
  spots.reduce((sum, [east]) => sum + east, 0) / spots.length,
  spots.reduce((sum, [, north]) => sum + north, 0) / spots.length,
];

const source = (features: { name?: string; geometry: object }[]) => ({
  type: 'geojson',
  attribution: '© City of Linden',
  data: {
    type: 'FeatureCollection',
    features: features.map(({ name, geometry }) => ({ type: 'Feature', properties: { name }, geometry })),
  },
});

/**
 * Ordinary streets don't set `road`. The default makes them equal to `false`, or they would be in
 * neither source.
 */
const linesOf = (kind: boolean) =>
  streets
    .filter(({ road = false }) => road === kind)
    .map(({ name, line }) => ({ name, geometry: lineOf(line) }));

/**
 * A district with a name of its own is part of a town. One without a name stands for a whole town
 * and is labelled with its city.
 */
const placesOf = (isTown: boolean) =>
  districts
    .filter(({ name }) => isTown === (name === undefined))
    .map(({ name, city, at }) => ({
      name: name ?? city,
      geometry: { type: 'Point', coordinates: pointOf(at) },
    }));

/** Gets wider as somebody zooms in: the widths at zoom 11, 14 and 18. */
const growing = (...[far, usual, near]: [number, number, number]) => [
  'interpolate',
  ['exponential', 1.6],
  ['zoom'],
  11,
  far,
  14,
  usual,
  18,
  near,
];

const line = (id: string, from: string, color: string, width: unknown, minzoom = 0) => ({
  id,
  type: 'line',
  source: from,
  minzoom,
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
});

/**
 * The id is also the name of the source, so it must be a key of `sources`.
 */
const area = (id: string, color: string) => ({
  id,
  type: 'fill',
  source: id,
  paint: { 'fill-color': color },
});

/**
 * `layout` comes last so that a layer can replace the size of 12. The font has to stay the one
 * that `map.ts` serves, and that has only the characters 0 to 255.
 */
const names = (from: string, color: string, layout: object, minzoom = 0) => ({
  id: `${from} names`,
  type: 'symbol',
  source: from,
  minzoom,
  layout: { 'text-field': ['get', 'name'], 'text-font': ['Sarabun-Regular'], 'text-size': 12, ...layout },
  paint: { 'text-color': color, 'text-halo-color': '#FFFFFFCC', 'text-halo-width': 1.5 },
});

/**
 * Repeats a name along its line, about 350 pixels apart.
 */
const alongLine = { 'symbol-placement': 'line', 'symbol-spacing': 350 };
const spaced = { 'text-transform': 'uppercase', 'text-letter-spacing': 0.12 };

/** The map of the town. Water and parks cover the ends of streets, roads cross both. */
export const mapStyle = {
  version: 8,
  name: 'Linden',
  center: pointOf([0, 0.3]),
  zoom: 13,
  sources: {
    streets: source(linesOf(false)),
    roads: source(linesOf(true)),
    water: source(water.map(({ outline }) => ({ geometry: areaOf(outline) }))),
    river: source([{ name: riverLine.name, geometry: lineOf(riverLine.line) }]),
    parks: source(parks.map(({ outline }) => ({ geometry: areaOf(outline) }))),
    greens: source(
      parks.map(({ name, outline }) => ({
        name,
        geometry: { type: 'Point', coordinates: pointOf(middleOf(outline)) },
      })),
    ),
    districts: source(placesOf(false)),
    towns: source(placesOf(true)),
  },
  layers: [
    { id: 'land', type: 'background', paint: { 'background-color': LAND } },
    line('street curbs', 'streets', CURB, growing(0.8, 7, 34), 11),
    line('streets', 'streets', STREET, growing(0.5, 5, 30), 11),
    area('parks', PARK),
    area('water', WATER),
    line('road curbs', 'roads', CURB, growing(2.5, 13, 50)),
    line('roads', 'roads', STREET, growing(1.8, 11, 46)),
    names('streets', '#6B6865', alongLine, 13.5),
    names('roads', '#5D5B5A', { ...alongLine, 'text-size': 13 }, 12),
    names('river', '#3F7391', alongLine, 12),
    names('greens', '#4B6B45', { 'text-max-width': 5 }, 12.5),
    names('districts', '#767474', spaced, 12),
    names('towns', '#5D5B5A', { ...spaced, 'text-size': 14 }),
  ],
};
