/*
 * Draws a failed `PageState` on a fake clock and counts its calls of `onRetry` after different
 * problems. The mocked `fetch` decides whether the line is good again, and it fails until a test
 * lets it succeed.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { noteReach } from '@/services/reach';
import { PageState } from './PageState';

const MINUTE = 60_000;
const look = jest.spyOn(globalThis, 'fetch');

let now = Date.now();
beforeEach(() => {
  // What `noteReach` records outlives a test, so each one starts an hour later and with that
  // record reset.
  now += 60 * MINUTE;
  jest.useFakeTimers({ now });
  look.mockReset().mockRejectedValue(new TypeError());
  noteReach(null);
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function open(problem: string, draw: (onRetry: () => void) => ReactNode) {
  const { store } = storeForTest(() => ({ ok: false }));
  // Must come before the drawing, because the retry rules look up the kind of problem when the
  // failed state first appears.
  noteReach(problem, Date.now());
  const onRetry = jest.fn();
  await render(<Provider store={store}>{draw(onRetry)}</Provider>);
  return onRetry;
}

const failedPage = (onRetry: () => void) => <PageState state="failed" onRetry={onRetry} />;

test.each(['NETWORK_ERROR', 'TIMEOUT_ERROR'])(
  'what a %s has kept away is asked for once the line is good again, without a press',
  async problem => {
    const onRetry = await open(problem, failedPage);
    expect(screen.getByText(/Check your connection/)).toBeOnTheScreen();
    await pass(MINUTE);
    expect(onRetry).not.toHaveBeenCalled();
    look.mockResolvedValue(new Response());
    await pass(MINUTE);
    expect(onRetry).toHaveBeenCalledTimes(1);
  },
);

test('what a moment without a line has lost is there a moment later', async () => {
  const onRetry = await open('NETWORK_ERROR', failedPage);
  noteReach(null);
  // The first pause after a lost connection is 500 ms and the next 3000, so 600 ms leave time for
  // exactly one retry.
  await pass(600);
  expect(onRetry).toHaveBeenCalledTimes(1);
});

test('a back end that is out of order is asked again after a while, one that refuses only where nothing else can be done', async () => {
  const onRetryOfOutage = await open('SERVER_ERROR', failedPage);
  expect(screen.getByText(/problem is on our side/)).toBeOnTheScreen();
  // An outage starts at the third pause, 10,000 ms: nothing may happen after 5 seconds, and one
  // retry must have happened after 15. The next pause is 30 seconds.
  await pass(5000);
  expect(onRetryOfOutage).not.toHaveBeenCalled();
  await pass(10_000);
  expect(onRetryOfOutage).toHaveBeenCalledTimes(1);
  await screen.unmount();

  const onRetry = await open('CLIENT_ERROR', failedPage);
  await pass(MINUTE);
  expect(onRetry).not.toHaveBeenCalled();
  await screen.unmount();

  const onRetryOfStart = await open('CLIENT_ERROR', onRetry => (
    <PageState keepsAsking state="failed" onRetry={onRetry} />
  ));
  await pass(MINUTE);
  // No exact count, since the short first pauses leave room for several retries within a minute.
  expect(onRetryOfStart).toHaveBeenCalled();
  expect(look).not.toHaveBeenCalled();
});
