import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import type { RewardsQuery } from '@/services/member/rewards';

/** So many activities come at once. */
const LAST = { newrewards: 30, redesign: 50 };

export const PEOPLE = 'people';
export const KINDS = 'kinds';

/** What the plan is asked for; where nothing is chosen, it knows the order. Each answer begins with the first activity. */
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

/** The same with the activities of one person, or of everybody. */
export const withPerson = (choices: FilterChoices, name?: string): FilterChoices => ({
  ...choices,
  chosen: { ...choices.chosen, [PEOPLE]: name ? [name] : [] },
  dates: noChoices.dates,
});
