import { isSeen } from './isSeen.web';

let mockTell = () => {};
jest.mock('./otherTabs', () => ({
  onOtherTab: (_news: string, tell: () => void) => {
    mockTell = tell;
    return () => {};
  },
}));

const page = Object.assign(new EventTarget(), { visibilityState: 'hidden', hasFocus: () => true });
const screen = { availLeft: 1400, availWidth: 1400, availHeight: 1000 };
const place = {
  screenX: 1500,
  screenY: 0,
  outerWidth: 800,
  outerHeight: 900,
  innerWidth: 800,
  innerHeight: 800,
};
Object.assign(globalThis, { document: page, addEventListener() {}, screen });

test.each([
  ['that shows again soon', 6, {}, true],
  ['that shows again after an hour', 3600, {}, false],
  ['that shows because another one was closed', 6, { isClosed: true }, false],
  ['that is nearly out of the screen', 6, { screenX: 2700 }, false],
  ['of which only a strip is left', 6, { innerHeight: 10 }, false],
  [
    'below the screen, under bars that aren’t',
    12,
    { screenY: 890, outerHeight: 300, innerHeight: 200 },
    false,
  ],
  [
    'below the screen, with a panel beside it',
    6,
    { screenY: 850, outerHeight: 260, innerHeight: 130, innerWidth: 340 },
    false,
  ],
  [
    'whose page is out of the screen, beside a panel that isn’t',
    6,
    { screenX: -361, outerWidth: 742, innerWidth: 348 },
    false,
  ],
  [
    'on a second screen of which only the place is known',
    6,
    { screenX: 0, screenY: 0, outerWidth: 1200, innerWidth: 1200, availLeft: 1200 },
    true,
  ],
  ['that the member has enlarged five times', 6, { innerWidth: 256, innerHeight: 110 }, true],
])('a tab %s: does a plan open there?', async (_what, seconds, change, expected) => {
  jest.useFakeTimers();
  Object.assign(globalThis, place, change);
  Object.assign(screen, { availLeft: 1400 }, change);
  page.visibilityState = 'hidden';
  const answer = isSeen(() => 0);
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  page.visibilityState = 'visible';
  page.dispatchEvent(new Event('visibilitychange'));
  if ('isClosed' in change) mockTell();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await answer).toBe(expected);
});
