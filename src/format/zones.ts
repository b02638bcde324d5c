import { zoneOffset } from './zoneOffset';

/** The plan's own clock: its nurses call by it, and its letters are written by it. */
export const PLAN_ZONE = 'America/New_York';

/** Which clocks the states keep. Where there are two, the ZIP code wouldn't settle it either. */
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

/** The zones that a place in this state can be in; none where the state isn't known. */
export const zonesIn = (state?: string | null): readonly string[] =>
  Object.entries(STATES).flatMap(([zone, states]) =>
    state && states.split(' ').includes(state.toUpperCase()) ? [zone] : [],
  );

/** Whether a place keeps the plan's clock for certain. */
export const isPlanZone = ([zone, other]: readonly string[]) => zone === PLAN_ZONE && !other;

/** What the clocks of a zone show at a moment, as if they hung beside the phone. */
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

/** Whether the phone's clock shows another time than those of a place that is in one of these zones. */
export const isElsewhere = (zones: readonly string[], moment = new Date()) =>
  zones.length > 0 && zones.every(zone => zoneOffset(zone, moment) !== -moment.getTimezoneOffset());
