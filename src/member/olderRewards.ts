import { rewardsOperations } from '@/services/member/rewards';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { getLanguageContent } from './texts';

const rules = {
  delegates: true,
  fails: (_response: object, root: object) => getLanguageContent(root).general.serviceError ?? '',
} as const;

const calls = {
  getRewardsRequest: {
    ...rules,
    request: 'getO65RewardsRequest',
    success: 'rewardsDataSuccess',
    failure: 'rewardsDataFailure',
    keys: ['rewardsDataFetching', 'rewardsData', 'rewardsDataError'],
    service: rewardsOperations.getRewardsRequest,
    delegates: 'reported',
    reports: 'An error has occurred',
  },
  rewardsRequest: {
    ...rules,
    request: 'rewardsRequest',
    success: 'rewardsSuccess',
    failure: 'rewardsFailure',
    keys: ['rewardsFetching', 'rewardsSuccess', 'rewardsError'],
    service: rewardsOperations.getRewardDetails,
    gives: 'innerData',
  },
  rewardsStaticDataRequest: {
    ...rules,
    request: 'rewardsStaticDataRequest',
    success: 'rewardsStaticDataSuccess',
    failure: 'rewardsStaticDataFailure',
    keys: ['rewardsStaticDataFetching', 'rewardsStaticDataSuccess', 'rewardsStaticDataError'],
    service: rewardsOperations.getRewardsStaticData,
    gives: 'innerData',
  },
} as const satisfies Record<string, Call>;

/** What the member has earned, for the home with shortcuts of their own. */
export const o65rewards = makeSlice(
  'o65rewards',
  {
    state: {},
    // The health center uses the same names for totals of its own.
    private: ['rewardsDataSuccess', 'rewardsDataFailure'],
    calls,
  },
  {},
);
