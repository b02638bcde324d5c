import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later } from './later';

test('a part whose code got lost comes when it opens again', async () => {
  const load = jest.fn(async () => ({ default: () => <Text>part</Text> }));
  load.mockRejectedValueOnce(new Error('offline'));
  const Part = later(
    load,
    () => <Text>meanwhile</Text>,
    () => <Text>instead</Text>,
  );
  const first = render(<Part />);
  screen.getByText('meanwhile');
  await screen.findByText('instead');
  first.unmount();

  render(<Part />);
  await screen.findByText('part');
  render(<Part />);
  screen.getByText('part');
  expect(load).toHaveBeenCalledTimes(2);
});
