import { fireEvent, screen } from '@testing-library/react-native';
import { urlConfig } from '@/services/urlConfig';
import { draw } from '../drawForTest';
import { MapView } from './MapView';

const markers = [
  { id: 'a', label: '1', value: '$20', name: 'Dr. Verhoeven', latitude: 38.42, longitude: -75.64 },
  { id: 'b', label: '2', value: '$45', name: 'Linden Clinic', latitude: '38.43', longitude: '-75.63' },
  { id: 'c', label: '3', value: '$45', name: 'Linden Lab', latitude: 38.43, longitude: -75.63 },
  { id: 'd', label: '4', value: '$0', name: 'By video', latitude: null, longitude: null },
];

test('markers are buttons, one for each address', async () => {
  const onChoose = jest.fn();
  draw(<MapView markers={markers} chosen="c" onChoose={onChoose} />);
  const shared = await screen.findByRole('button', { name: 'Linden Clinic, Linden Lab', selected: true });
  expect(screen.getByText('2, 3')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /By video/ })).toBeNull();
  fireEvent.press(shared);
  fireEvent.press(screen.getByRole('button', { name: 'Dr. Verhoeven' }));
  expect(onChoose.mock.calls).toEqual([[['b', 'c']], [['a']]]);
});

test('without its data a notice takes the place of the map, and a new try brings it', async () => {
  const address = jest.replaceProperty(urlConfig, 'mapStyleUrl', '');
  draw(<MapView markers={markers} onChoose={() => {}} />);
  await screen.findByText(/The map can’t be shown right now/);
  address.restore();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByRole('button', { name: 'Dr. Verhoeven' });
  expect(screen.queryByText(/The map can’t be shown right now/)).toBeNull();
});
