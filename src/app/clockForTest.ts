/**
 * Some data depends on the season: limits are used up late in a year, and next year's plans are offered in
 * autumn. Until the test ends, this makes it noon on such a day of this year ("11-20") or of another
 * ("2026-11-20"). Timers still run in real time.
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
