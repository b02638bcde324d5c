import { activityProps } from '../input/activity';
import { loadAfresh } from './loadAfresh.web';

const mockPrinting = { isOpen: false };
jest.mock('./useIsPrinting', () => ({ isPrintedNow: () => mockPrinting.isOpen }));

const reload = jest.fn();
Object.assign(globalThis, {
  document: { hidden: false, body: {} },
  navigator: { onLine: true },
  location: { href: 'https://plan.example/', reload },
  sessionStorage: { setItem() {} },
});

beforeEach(() => {
  jest.useFakeTimers();
  reload.mockClear();
});

test.each([
  ['that was open before waits neither for the line nor for the plan', false, 1],
  ['of whoever has used the page since stays open', true, 0],
])('a print preview %s', async (_what, isUsed, times) => {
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

test('a tab behind others doesn’t keep its picture for as long as the plan says nothing', async () => {
  globalThis.fetch = async () => Promise.reject(new Error('No answer'));
  Object.assign(document, { hidden: true });
  void loadAfresh(
    () => true,
    () => ({}),
  );
  await jest.advanceTimersByTimeAsync(15_000);
  expect(reload).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  Object.assign(document, { hidden: false });
  expect(reload).toHaveBeenCalledTimes(1);
});

test.each([
  ['unless somebody has used it', true, 0],
  ['once the browser would show more than an error', false, 1],
])('a page loads afresh %s', async (_when, isUsed, times) => {
  let status = 503;
  globalThis.fetch = async () => new Response(null, { status });
  void loadAfresh(
    () => false,
    () => ({}),
  );
  if (isUsed) activityProps.onChangeCapture?.();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reload).not.toHaveBeenCalled();
  status = 200;
  await jest.advanceTimersByTimeAsync(5000);
  expect(reload).toHaveBeenCalledTimes(times);
});

test('a page can be used again, and tries again, if somebody has stopped the browser', async () => {
  globalThis.fetch = async () => new Response();
  void loadAfresh(
    () => false,
    () => ({}),
  );
  await jest.advanceTimersByTimeAsync(5000);
  expect(document.body.inert).toBe(true);
  await jest.advanceTimersByTimeAsync(10_000);
  expect([document.body.inert, reload.mock.calls.length]).toEqual([false, 1]);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(reload).toHaveBeenCalledTimes(2);
});

test.each([
  ['loads afresh, even after a double click on "Sign out"', false, 1],
  ['stays as it is for somebody who signs in', true, 0],
])('a sign-in page that rests %s', async (_what, isOver, times) => {
  globalThis.fetch = async () => new Response();
  const rest = new AbortController();
  void loadAfresh(
    () => false,
    () => ({}),
    rest.signal,
  );
  activityProps.onChangeCapture?.();
  if (isOver) rest.abort();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reload).toHaveBeenCalledTimes(times);
});
