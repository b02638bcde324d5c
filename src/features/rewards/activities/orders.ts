import type { TaskQuery } from '@/services/member/careLaunchpad';
import type { RewardsActivitiesTexts } from '@/texts/rewardsCenter';

/** Starts with the activities that help the member most. */
export const SUGGESTED = 'suggested';

interface Order extends Pick<TaskQuery, 'sortBy' | 'sortOrder'> {
  value: string;
  text: keyof RewardsActivitiesTexts;
  /** The name in events. */
  event: string;
}

export const ORDERS = [
  {
    value: 'newest',
    text: 'rewardFilterNewestSorting',
    sortBy: 'taskCreatedDateTime',
    sortOrder: 'desc',
    event: 'Sort_By_Newest_To_Oldest',
  },
  {
    value: 'oldest',
    text: 'rewardFilterOldestSorting',
    sortBy: 'taskCreatedDateTime',
    sortOrder: 'asc',
    event: 'Sort_By_Oldest_To_Newest',
  },
  {
    value: 'largest',
    text: 'rewardFilterLargerSorting',
    sortBy: 'rewards',
    sortOrder: 'desc',
    event: 'Sort_By_Points_Largest_To_Smallest',
  },
  {
    value: 'smallest',
    text: 'rewardFilterSmallerSorting',
    sortBy: 'rewards',
    sortOrder: 'asc',
    event: 'Sort_By_Points_Smallest_To_Largest',
  },
] as const satisfies readonly Order[];

const find = (value: string): Order | undefined => ORDERS.find(order => order.value === value);

/** In older plans, the default order has no name. */
export function orderOf(value: string, isOlder = false): Pick<TaskQuery, 'sortBy' | 'sortOrder'> {
  const suggested = isOlder
    ? { sortBy: null, sortOrder: null }
    : ({ sortBy: 'prioritizationScore', sortOrder: 'asc' } as const);
  const { sortBy, sortOrder } = find(value) ?? suggested;
  return { sortBy, sortOrder };
}

export const eventOf = (value: string) => find(value)?.event;
