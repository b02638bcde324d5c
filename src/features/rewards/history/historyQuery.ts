import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import type { RewardsQuery } from '@/services/member/rewards';

/** The number of activities per request. */
const LAST = { newrewards: 30, redesign: 50 };

export const PEOPLE = 'people';
export const KINDS = 'kinds';

/**
 * The request for the history. Without a chosen order, the plan's own applies. Each answer starts with the first
 * activity.
 */
export function historyQuery({ chosen, sort }: FilterChoices, layout: string, grown = 0): RewardsQuery {
  const sortOrder = sort === 'asc' || sort === 'desc' ? sort : null;
  return {
    range: [0, (layout === 'newrewards' ? LAST.newrewards : LAST.redesign) * (grown + 1)],
    memberName: chosen[PEOPLE] ?? [],
    activityType: chosen[KINDS] ?? [],
    sortBy: sortOrder && 'activityDate',
    sortOrder,
  };
}

/** The same filters for one person, or for everybody. */
export const withPerson = (choices: FilterChoices, name?: string): FilterChoices => ({
  ...choices,
  chosen: { ...choices.chosen, [PEOPLE]: name ? [name] : [] },
  dates: noChoices.dates,
});
