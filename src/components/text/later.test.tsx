/*
 * Checks what `later` draws while code loads, after loading fails and once it has arrived. Loaders
 * under the test's control decide when each of these happens.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later } from './later';

test('a part whose code got lost comes when it opens again', async () => {
  const load = jest.fn(async () => ({ default: () => <Text>part</Text> }));
  let lose = () => {};
  // Only the first call gets this promise, which stays open until `lose` rejects it. Later calls
  // resolve with the part.
  load.mockReturnValueOnce(new Promise((_, reject) => (lose = () => reject(new Error('offline')))));
  const Part = later(
    load,
    () => <Text>meanwhile</Text>,
    () => <Text>instead</Text>,
  );
  const first = await render(<Part />);
  screen.getByText('meanwhile');
  lose();
  await screen.findByText('instead');
  await first.unmount();

  await render(<Part />);
  await screen.findByText('part');
  // Found without waiting, since the code is already there.
  await render(<Part />);
  screen.getByText('part');
  // One failed load and one that worked: the third drawing asks for none.
  expect(load).toHaveBeenCalledTimes(2);
});

test('a part that comes between the drawing of two others shows in both', async () => {
  // Resolves at once, before the second one asks.
  const load = () => ({
    // biome-ignore lint/suspicious/noThenProperty: a promise would only resolve after both have asked
    then: (bring: (part: object) => void) => bring({ default: () => <Text>part</Text> }),
  });
  const Part = later(load as never, () => <Text>meanwhile</Text>);
  await render(
    <>
      <Part />
      <Part />
    </>,
  );
  expect(screen.getAllByText('part')).toHaveLength(2);
});
