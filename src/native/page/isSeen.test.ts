import { isSeen } from './isSeen.web';

const page = Object.assign(new EventTarget(), { visibilityState: 'hidden', hasFocus: () => true });
const screen = { availLeft: 1400, availWidth: 1400, availHeight: 1000 };
Object.assign(globalThis, { document: page, addEventListener() {}, screen });
const place = { screenY: 0, outerWidth: 800, outerHeight: 900 };

test.each([
  [12, 1500, true],
  [3600, 1500, false],
  [12, 2700, false],
])(
  'a plan opens in a tab that shows again after %d seconds, %d points from the left: %s',
  async (seconds, screenX, expected) => {
    jest.useFakeTimers();
    Object.assign(globalThis, { ...place, screenX });
    page.visibilityState = 'hidden';
    const answer = isSeen();
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    page.visibilityState = 'visible';
    page.dispatchEvent(new Event('visibilitychange'));
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await answer).toBe(expected);
  },
);
