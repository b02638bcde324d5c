import { weakMapMemoize } from 'reselect';

/** Lists read many times of one zone, and a clock takes long to make. */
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
 * How many minutes the clocks of a zone are ahead of UTC at a moment. Phones know the zones, but can't write their
 * offsets, so they write the zone's own time, and that is compared.
 */
export function zoneOffset(zone: string, moment: Date): number {
  const clock = clockOf(zone).format(moment);
  const [month = 0, day, year = 0, hour = 0, minute] = (clock.match(/\d+/g) ?? []).map(Number);
  // Some engines call midnight 24 o'clock, and an iPhone may keep to the twelve hours that its owner has chosen.
  const hours = hour % (/[AP]M/.test(clock) ? 12 : 24);
  const written = Date.UTC(year, month - 1, day, hours + (clock.includes('PM') ? 12 : 0), minute);
  // The clock shows no seconds.
  return Math.ceil((written - +moment) / 60_000);
}
