/*
 * Checks which markers join at a given zoom, which groups open, and how sent coordinates become
 * positions and regions. Nothing is rendered. The grouping and region tests share four markers, so
 * moving one changes expected ids and bounds alike.
 */
import { canOpen, groupMarkers } from './groupMarkers';
import { boundsOf, positionOf, regionAround, regionWithin } from './region';

const size = { width: 74, height: 40 };
const at = (id: string, latitude: number, longitude: number) => ({ id, label: id, latitude, longitude });
// Two at the same address, one nearby, and one across the town.
const markers = [
  at('1', 38.42, -75.64),
  at('2', 38.45, -75.6),
  at('3', 38.42, -75.64),
  at('4', 38.421, -75.641),
];

// Across, 1 and 2 are about 15 points apart at zoom 8, less than the sign's 74, but 466 at zoom
// 13. Marker 4 is 12 from 1 at zoom 13 and 186 at zoom 17.
test.each([
  ['far away', 8, undefined, ['1 2 3 4']],
  ['near', 13, undefined, ['1 3 4', '2']],
  ['nearer', 17, undefined, ['1 3', '2', '4']],
])('from %s, markers that would cover each other share one', (_, zoom, chosen, expected) => {
  const groups = groupMarkers(markers, { zoom, size, chosen });
  expect(groups.map(group => group.markers.map(({ id }) => id).join(' '))).toEqual(expected);
});

test('signs that say more have more room', () => {
  // The first pass uses the plain 74 and keeps 2 apart. Then the signs need (2000 + 74) / 2 = 1037
  // points, more than 466, so 2 joins and comes last.
  const widthOf = ({ markers: { length } }: { markers: readonly unknown[] }) => (length > 1 ? 2000 : 74);
  const groups = groupMarkers(markers, { zoom: 13, size: { ...size, height: 2000 }, widthOf });
  expect(groups.map(group => group.markers.map(({ id }) => id).join(' '))).toEqual(['1 3 4 2']);
});

test('a group stands where its chosen marker does', () => {
  const [group] = groupMarkers(markers, { zoom: 13, size, chosen: '4' });
  expect(group).toMatchObject({ latitude: 38.421, longitude: -75.641, chosen: { id: '4' } });
});

test('a group opens unless its markers share an address', () => {
  // The group of 1, 3 and 4 opens because 4 is about 373 points from 1 at the nearest zoom.
  const opens = (zoom: number) => groupMarkers(markers, { zoom, size }).map(group => canOpen(group, size));
  expect(opens(13)).toEqual([true, false]);
  expect(opens(17)).toEqual([false, false, false]);
});

test.each([
  [
    { latitude: '38.42', longitude: '-75.64' },
    { latitude: 38.42, longitude: -75.64 },
  ],
  [
    { latitude: 0, longitude: -75.64 },
    { latitude: 0, longitude: -75.64 },
  ],
  [{ latitude: 0, longitude: 0 }, undefined],
  [{ latitude: '', longitude: '' }, undefined],
  [{ latitude: null, longitude: -75.64 }, undefined],
  [{ latitude: 'n/a', longitude: -75.64 }, undefined],
  [{ latitude: 384.2, longitude: -75.64 }, undefined],
  [{}, undefined],
])('%j is at %j', (sent, position) => {
  expect(positionOf(sent)).toEqual(position);
});

// One place spans 0 degrees, so the minimum of 0.01 applies: 0.005 on each side.
test.each([
  ['nothing', [], undefined],
  ['one place', markers.slice(0, 1), [-75.645, 38.415, -75.635, 38.425]],
  ['several', markers, [-75.641, 38.42, -75.6, 38.45]],
])('a region around %s', (_, places, bounds) => {
  const region = regionAround(places);
  expect(region && boundsOf(region).map(edge => Number(edge.toFixed(4)))).toEqual(bounds);
});

test('what a card covers does not count as seen', () => {
  // At 0.01 degrees per point, 50 points hide the southern half, which leaves 40.5 to 41.
  const edges = { top: 0, right: 0, bottom: 50, left: 0 };
  expect(regionWithin([10, 40, 11, 41], edges, { width: 100, height: 100 })).toEqual({
    latitude: 40.75,
    longitude: 10.5,
    latitudeDelta: 0.5,
    longitudeDelta: 1,
  });
});
