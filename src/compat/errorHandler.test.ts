/*
 * Checks both helpers by what they throw, call and log. `console.error` is silenced and recorded,
 * and `logged` gives the first argument of each call, leaving out stack traces.
 */
import { handleNetworkError, validateRequiredProps } from './errorHandler';

const lines = jest.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => lines.mockClear());
const logged = () =>
  lines.mock.calls.map(([line]) => String(line)).filter(line => !line.includes('Stack trace'));

test('what a component lacks is thrown and logged', () => {
  expect(() => validateRequiredProps({ a: 0, b: false }, ['a', 'b', 'c'], 'Card')).toThrow(
    'Card: Missing required props: b, c',
  );
  expect(logged()).toEqual(['[ErrorHandler] Props validation in Card: Card: Missing required props: b, c']);
});

test('a network call is tried again three times, later each time', async () => {
  jest.useFakeTimers();
  const retry = jest.fn().mockRejectedValue(new Error('status 500'));
  handleNetworkError(new Error('timeout of 60000ms'), retry);
  // Each pair is the seconds to let pass and the tries expected by then. Every wait starts at the
  // previous failure, so tries fall at 1, 3 and 6 seconds; the last row shows that no fourth
  // follows.
  for (const [seconds, tries] of [
    [1, 1],
    [1, 1],
    [1, 2],
    [3, 3],
    [60, 3],
  ] as const) {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    expect(retry).toHaveBeenCalledTimes(tries);
  }
  expect(logged().slice(0, 4)).toEqual([
    '[ErrorHandler] Request timeout occurred',
    '[ErrorHandler] Network operation: timeout of 60000ms',
    '[ErrorHandler] Retrying... 3 attempts remaining',
    '[ErrorHandler] Server error - retry may be appropriate',
  ]);
  jest.useRealTimers();
});
