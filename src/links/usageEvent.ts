import type { EventRecord } from '@/services/member/session';

const PREFIXES = {
  CTA_CARDS: 'CTA_CARD',
  CARE_MANAGEMENT_PROGRAM: 'CARE_MANAGEMENT_PROGRAM',
  WE_RE_HERE_FOR_YOU: 'WE_RE_HERE_FOR_YOU',
  GO_GREEN: 'GO_GREEN_AND_GET_YOUR_1095B_ONLINE',
  MY_ACCOUNT: 'MY_ACCOUNT',
  EXPLORE_MY_PLAN: 'EXPLORE_MY_PLAN',
  MY_WELLNESS: 'MY_WELLNESS',
} as const;

/** The text of what was pressed, and its section of the home. */
export interface UsageLabel {
  label?: string;
  prefix?: keyof typeof PREFIXES | '';
}

export const eventWords = (label: string) =>
  label
    .replace(/[^\p{L}\d\s]/gu, '')
    .toUpperCase()
    .replace(/\s+/g, '_');

/** The event for a press on the home; undefined if what was pressed has no text. */
export function usageEvent({ label, prefix }: UsageLabel = {}): EventRecord | undefined {
  if (!label) return undefined;
  const start = prefix ? `${PREFIXES[prefix]}_` : '';
  return {
    capability: 'DASHBOARD',
    subCapability: 'DASHBOARD_LANDING_PAGE',
    subSubCapability: start + eventWords(label),
  };
}
