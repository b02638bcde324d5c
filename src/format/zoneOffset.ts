import { weakMapMemoize } from 'reselect';

/** Cached, because creating a format is slow, and lists have many times of one zone. */
const clockOf = weakMapMemoize(
  (zone: string) =>
    new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
    }),
);

/**
 * How many minutes a time zone is ahead of UTC at a moment. Phones know the zones but can't return their
 * offsets, so this compares the zone's formatted time with UTC.
 */
export function zoneOffset(zone: string, moment: Date): number {
  const clock = clockOf(zone).format(moment);
  const [month = 0, day, year = 0, hour = 0, minute] = (clock.match(/\d+/g) ?? []).map(Number);
  // Some engines write midnight as 24, and iPhones may use 12 hours if their owner has chosen that.
  const hours = hour % (/[AP]M/.test(clock) ? 12 : 24);
  const written = Date.UTC(year, month - 1, day, hours + (clock.includes('PM') ? 12 : 0), minute);
  // The formatted time has no seconds.
  return Math.ceil((written - +moment) / 60_000);
}
