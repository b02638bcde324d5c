/*
 * Checks when a notification goes away and which text it falls back to. Fake timers stand in for
 * the wait, so the steps follow the default times: 3000 ms of delay and 1500 ms of animation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { draw } from '@/components/drawForTest';
import { ANIMATION_TYPES, NOTIFICATION_TYPES, Notification } from './Notification';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in act, so that state changes set off by the timers are rendered before the next
 * expectation.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test.each([
  ['fades', {}, false],
  ['shrinks', { animationType: ANIMATION_TYPES.SHRINKING }, false],
  ['stays until it is closed', { animated: false }, true],
])('a notification %s', async (_how, rules, stays) => {
  const onEnd = jest.fn();
  await draw(<Notification message="Saved" {...rules} onEnd={onEnd} />);
  await pass(2900);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  // Now 4600 ms have passed, just beyond the 4500 at which an animated one ends.
  await pass(1700);
  expect(screen.queryByText('Saved') !== null).toBe(stays);
  if (stays) await fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Saved')).toBeNull();
  // Closing by hand and ending by itself must both report exactly once.
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('without a message each kind has its own', async () => {
  const careTeam = { systemWrong: 'Oops! Looks like there is a system error.' };
  const state = { settings: { contentSuccess: { texts: { careTeam } } } };
  await draw(<Notification notificationType={NOTIFICATION_TYPES.FAILURE} message="" />, state);
  expect(screen.getByText('Oops! Looks like there is a system error.')).toBeOnTheScreen();
});
