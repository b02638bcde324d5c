/**
 * Some things belong to a season: limits are used up late in a year, and plans for the next one are offered in autumn.
 * Until the test ends it is noon on such a day of this year ("11-20"). Whoever waits still waits in real time.
 */
export function holdClock(monthAndDay: string) {
  jest.useFakeTimers({
    now: new Date(`${new Date().getFullYear()}-${monthAndDay}T12:00:00`),
    doNotFake: [
      'performance',
      'nextTick',
      'queueMicrotask',
      'setImmediate',
      'clearImmediate',
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
    ],
  });
}

afterEach(() => jest.useRealTimers());
