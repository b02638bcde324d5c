import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { noteReach } from '@/services/reach';
import { PageState } from './PageState';

const MINUTE = 60_000;
const look = jest.spyOn(globalThis, 'fetch');

let now = Date.now();
beforeEach(() => {
  now += 60 * MINUTE;
  jest.useFakeTimers({ now });
  look.mockReset().mockRejectedValue(new TypeError());
  noteReach(null);
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function open(problem: string, keepsAsking?: boolean) {
  const { store } = storeForTest(() => ({ ok: false }));
  noteReach(problem, Date.now());
  const onRetry = jest.fn();
  render(
    <Provider store={store}>
      <PageState state="failed" onRetry={onRetry} keepsAsking={keepsAsking} />
    </Provider>,
  );
  return onRetry;
}

test.each(['NETWORK_ERROR', 'TIMEOUT_ERROR'])(
  'what a %s has kept away is asked for once the line is good again, without a press',
  async problem => {
    const onRetry = open(problem);
    expect(screen.getByText(/Check your connection/)).toBeOnTheScreen();
    await pass(MINUTE);
    expect(onRetry).not.toHaveBeenCalled();
    look.mockResolvedValue(new Response());
    await pass(MINUTE);
    expect(onRetry).toHaveBeenCalledTimes(1);
  },
);

test('a silent back end is asked again only where the member can do nothing else', async () => {
  const onRetry = open('SERVER_ERROR');
  expect(screen.getByText(/problem is on our side/)).toBeOnTheScreen();
  await pass(MINUTE);
  expect(onRetry).not.toHaveBeenCalled();
  screen.unmount();

  const onRetryOfStart = open('SERVER_ERROR', true);
  await pass(MINUTE);
  expect(onRetryOfStart).toHaveBeenCalled();
  expect(look).not.toHaveBeenCalled();
});
