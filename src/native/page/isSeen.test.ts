import { isSeen } from './isSeen.web';

const page = Object.assign(new EventTarget(), { visibilityState: 'hidden', hasFocus: () => true });
Object.assign(globalThis, { document: page, addEventListener() {} });

test.each([
  [12, true],
  [3600, false],
])('a plan opens in a tab that shows again after %d seconds: %s', async (seconds, expected) => {
  jest.useFakeTimers();
  page.visibilityState = 'hidden';
  const answer = isSeen();
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  page.visibilityState = 'visible';
  page.dispatchEvent(new Event('visibilitychange'));
  expect(await answer).toBe(expected);
});
