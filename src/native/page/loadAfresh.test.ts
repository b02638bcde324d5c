import { activityProps } from '../input/activity';
import { loadAfresh } from './loadAfresh.web';

const mockPrinting = { isOpen: false };
jest.mock('./useIsPrinting', () => ({ isPrintedNow: () => mockPrinting.isOpen }));

const reload = jest.fn();
Object.assign(globalThis, {
  document: { hidden: false },
  location: { href: 'https://plan.example/', reload },
  sessionStorage: { setItem() {} },
});

test.each([
  ['that was open before waits neither for the line nor for the plan', false, 1],
  ['of whoever has used the page since stays open', true, 0],
])('a print preview %s', async (_what, isUsed, times) => {
  jest.useFakeTimers();
  reload.mockClear();
  mockPrinting.isOpen = true;
  globalThis.fetch = async () => Promise.reject(new Error('No line'));
  void loadAfresh(
    () => true,
    () => ({}),
  );
  if (isUsed) activityProps.onChangeCapture?.();
  await jest.advanceTimersByTimeAsync(10_000);
  mockPrinting.isOpen = false;
  expect(reload).toHaveBeenCalledTimes(times);
});

test.each([
  ['nobody has used it since', 200, false, 1],
  ['somebody has used it since', 200, true, 0],
  ['the browser could only show an error', 503, false, 0],
])(
  'a page loads afresh unless somebody uses it or it can’t be reached: %s',
  async (_when, status, isUsed, times) => {
    jest.useFakeTimers();
    reload.mockClear();
    globalThis.fetch = async () => new Response(null, { status });
    const end = loadAfresh(
      () => false,
      () => ({}),
    );
    if (isUsed) activityProps.onChangeCapture?.();
    await jest.advanceTimersByTimeAsync(10_000);
    await end;
    expect(reload).toHaveBeenCalledTimes(times);
  },
);
