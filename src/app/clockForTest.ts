/**
 * Some things belong to a season: limits are used up late in a year, and plans for the next one are offered in autumn.
 * Until the test ends it is noon on such a day of this year ("11-20"), or of another one ("2026-11-20"). Whoever waits
 * still waits in real time.
 */
export function holdClock(day: string) {
  const date = day.length > 5 ? day : `${new Date().getFullYear()}-${day}`;
  jest.useFakeTimers({
    now: new Date(`${date}T12:00:00`),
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
