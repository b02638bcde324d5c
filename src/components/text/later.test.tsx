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

test('a part that comes between the drawing of two others shows in both', () => {
  // Resolves at once, before the second one asks.
  const load = () => ({
    // biome-ignore lint/suspicious/noThenProperty: a promise would only resolve after both have asked
    then: (bring: (part: object) => void) => bring({ default: () => <Text>part</Text> }),
  });
  const Part = later(load as never, () => <Text>meanwhile</Text>);
  render(
    <>
      <Part />
      <Part />
    </>,
  );
  expect(screen.getAllByText('part')).toHaveLength(2);
});
