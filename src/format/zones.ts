import { zoneOffset } from './zoneOffset';

/** The plan's own time zone, for its nurses' calls and its letters. */
export const PLAN_ZONE = 'America/New_York';

/** The time zones of each state. Some have two, and even the ZIP code wouldn't always tell which. */
const STATES = {
  [PLAN_ZONE]: 'CT DC DE FL GA IN KX KY MA MD ME MI NC NH NJ NY OH PA RI SC TN VA VT WV',
  'America/Chicago': 'AL AR FL IA IL IN KS KY LA MI MN MO MS ND NE OK SD TN TX WI',
  'America/Denver': 'AZ CO ID KS MT ND NE NM NV OR SD TX UT WY',
  'America/Phoenix': 'AZ',
  'America/Los_Angeles': 'CA ID NV OR WA',
  'America/Anchorage': 'AK',
  'America/Adak': 'AK',
  'Pacific/Honolulu': 'HI',
  'America/Puerto_Rico': 'PR',
};

/** The possible time zones of a place in this state; none if the state is unknown. */
export const zonesIn = (state?: string | null): readonly string[] =>
  Object.entries(STATES).flatMap(([zone, states]) =>
    state && states.split(' ').includes(state.toUpperCase()) ? [zone] : [],
  );

/** Whether a place is certainly in the plan's time zone. */
export const isPlanZone = ([zone, other]: readonly string[]) => zone === PLAN_ZONE && !other;

/** The time in a zone at a moment, as a date in the phone's own zone. */
export function clockIn(zone: string, moment = new Date()): Date {
  const shown = new Date(+moment + zoneOffset(zone, moment) * 60_000);
  return new Date(
    shown.getUTCFullYear(),
    shown.getUTCMonth(),
    shown.getUTCDate(),
    shown.getUTCHours(),
    shown.getUTCMinutes(),
  );
}

/** Whether the phone's time certainly differs from that of a place in one of these zones. */
export const isElsewhere = (zones: readonly string[], moment = new Date()) =>
  zones.length > 0 && zones.every(zone => zoneOffset(zone, moment) !== -moment.getTimezoneOffset());
