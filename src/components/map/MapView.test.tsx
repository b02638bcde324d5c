/*
 * Tests the map as members use it: `MapView` with its markers and its notice, and `MapCanvas`
 * alone for the moves of its camera. `moves` holds the bounds that the camera was sent to.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { noteReach } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import { draw } from '../drawForTest';
import { MapCanvas } from './MapCanvas';
import { MapView } from './MapView';
import { moves } from './phoneMapForTest';

/**
 * b and c share one place, though b gives it as texts, so they must end up in one pin. d has no
 * place and gets none.
 */
const markers = [
  { id: 'a', label: '1', value: '$20', name: 'Dr. Verhoeven', latitude: 38.42, longitude: -75.64 },
  { id: 'b', label: '2', value: '$45', name: 'Linden Clinic', latitude: '38.43', longitude: '-75.63' },
  { id: 'c', label: '3', value: '$45', name: 'Linden Lab', latitude: 38.43, longitude: -75.63 },
  { id: 'd', label: '4', value: '$0', name: 'By video', latitude: null, longitude: null },
];

/**
 * Climbs to the nearest element with a `zIndex`. Without one it gives NaN, which is greater than
 * nothing, so the comparison fails.
 */
const layerOf = (button: TestInstance): number =>
  button.props.style?.zIndex ?? (button.parent ? layerOf(button.parent) : Number.NaN);

test('markers are buttons, one for each address, and the chosen one lies on top', async () => {
  const onChoose = jest.fn();
  await draw(<MapView markers={markers} chosen="c" onChoose={onChoose} />);
  const shared = await screen.findByRole('button', {
    name: '2, 3 $45, Linden Clinic, Linden Lab',
    selected: true,
  });
  expect(screen.getByText('2, 3')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /By video/ })).toBeNull();
  await fireEvent.press(shared);
  await fireEvent.press(screen.getByRole('button', { name: '1 $20, Dr. Verhoeven' }));
  // A press passes on the ids of all markers at that address, as a list even when there is just
  // one.
  expect(onChoose.mock.calls).toEqual([[['b', 'c']], [['a']]]);
  expect(layerOf(shared)).toBeGreaterThan(
    layerOf(screen.getByRole('button', { name: '1 $20, Dr. Verhoeven' })),
  );
});

test.each([
  ['a press', () => fireEvent.press(screen.getByText('Try again'))],
  ['a line that is good again', () => act(() => noteReach(null))],
])('without its data a notice takes the place of the map, and %s brings it', async (_name, tryAgain) => {
  const address = jest.replaceProperty(urlConfig, 'mapStyleUrl', '');
  await draw(<MapView markers={markers} onChoose={() => {}} />);
  await screen.findByText(/The map can’t be shown right now/);
  // The address has to be back before the map is tried again, or the second attempt would fail
  // like the first.
  address.restore();
  await tryAgain();
  await screen.findByRole('button', { name: '1 $20, Dr. Verhoeven' });
  expect(screen.queryByText(/The map can’t be shown right now/)).toBeNull();
});

test('a place that is found while the map still loads is shown once it stands', async () => {
  const onMove = jest.fn();
  // Each call makes a new target object, which `MapCanvas` tells apart by identity.
  const canvasAt = (latitude: number) => (
    <MapCanvas
      address="https://maps.example/style.json"
      label="Map"
      target={{ latitude, longitude: -75, latitudeDelta: 1, longitudeDelta: 1 }}
      padding={{ top: 0, right: 0, bottom: 0, left: 0 }}
      pins={[]}
      onMove={onMove}
      onFail={() => {}}
    />
  );
  const { rerender } = await draw(canvasAt(38));
  await rerender(canvasAt(40));
  await waitFor(() => expect(onMove).toHaveBeenCalled());
  // One move only, to the later place: 40 and -75, each with half a degree to either side. The
  // first target, 38, is the opening view and needs no move.
  expect(moves).toEqual([[-75.5, 39.5, -74.5, 40.5]]);
});
