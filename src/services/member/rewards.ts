import { eachGiven } from '../fields';
import { given, type Operation, operationsOf, present } from '../operation';
import type { Envelope } from '../response';

const { get, post, put } = operationsOf('member');

/** "edit" lets the member do it, "view" only see it. */
type Right = 'edit' | 'view' | 'none';

export interface RewardsInit {
  rules: {
    /** "edit" once the member has joined. */
    rewardsActivated?: Right;
    displayRedemptionLink?: Right;
    displayUsageSummary?: Right;
    displayMemberFilter?: Right;
  };
  flags: { isRewardsEligible?: boolean; isGroup?: boolean; isDependent?: boolean; isIU65?: boolean };
}

/** Amounts are texts, such as "$1,234.50". */
export interface RewardsTotal {
  earnedPoints?: number;
  maxPoints?: number;
  earnedAmt?: string;
  redeemedAmount?: string;
  availableToRedeem?: string;
  availablePoints?: number | string;
  cashCardsShipped?: number;
  redemptionStatus?: 'available' | 'in-progress' | 'completed';
  /** "YYYY-MM-DD" */
  lastUpdatedDate?: string;
}

/** One of the year's totals: "ATGC" went to the gift card, "ATP" to the premium. */
interface RewardsSum {
  key?: string;
  YTD?: string;
  erbRewardsSummary?: string;
}

export interface EarnedReward {
  icon?: 'ribbon_icon' | 'gift_card_icon' | 'exclamation_icon';
  activityName?: string;
  activityDate?: string;
  activityAmt?: string;
  activityPts?: string;
}

interface RedeemedReward {
  method?: string;
  date?: string;
  amountRedeemed?: string;
  activityDate?: string;
}

export interface RewardsActivity {
  rewardsTotal?: RewardsTotal;
  rewardsSummary?: RewardsSum[];
  rewardsActivity?: EarnedReward[];
  redeemedRewards?: RedeemedReward[];
  /** The total number, including those that aren't shown. */
  totalRewardActivities?: number;
}

export interface RewardsQuery {
  range?: readonly number[];
  memberName?: readonly string[];
  activityType?: readonly string[];
  sortBy?: string | null;
  sortOrder?: 'asc' | 'desc' | null;
  cipId?: readonly string[];
}

/** A milestone that the member has reached. */
export interface Celebration {
  name?: string;
  id?: string;
  /** The page that its button opens. */
  url?: string;
}

/** What an activity has earned in a month, and in the year up to then. */
export interface MonthlyReward {
  description?: string;
  YTD?: string;
  MTD?: string;
}

/** A month in the oldest type of list. */
interface MonthlyRewards extends Envelope<MonthlyReward[]> {
  /** The amount that the member can redeem. */
  totalEarned?: string;
  /** The walking programme's own page. */
  link?: string;
}

const range = ({ range: asked }: RewardsQuery) => (asked?.length ? asked : [0, 10]);

/** Points for healthy activities, and the gift card that they are turned into. */
export const rewardsOperations = {
  getNewRewardsInit: get<void, Envelope<RewardsInit>>('/rewardsvc/init?{tx}'),
  postNewRewards: post<RewardsQuery, Envelope<RewardsActivity>>('/rewardsvc/rewards?{tx}', {
    range,
    ...eachGiven<RewardsQuery>([], 'memberName', 'activityType'),
    sortBy: given('sortBy', 'activityDate'),
    sortOrder: given('sortOrder', 'desc'),
    cipId: present('cipId', []),
  }),
  getNewRewards: get<void, Envelope<RewardsActivity>>('/rewardsvc/rewards?{tx}'),
  getRewardTaskInit: get<void, Envelope<Record<string, unknown>>>('/rewardsvc/tasks/init?{tx}'),
  getRewardsFilter: get<void, Envelope<{ members?: { name: string }[]; activityTypes?: string[] }>>(
    '/rewardsvc/filter?{tx}',
  ),
  putRewardsActivation: put<void, unknown>('/rewardsvc/activation?{tx}'),
  /** Orders the first gift card, or adds money to the one that the member has. */
  rewardsRedemption: post<{ redeemGiftCard: true }, Envelope<{ message?: string }>>(
    '/rewardsvc/redemption?{tx}',
    'request',
  ),
  getCelebrations: get<void, Envelope<{ celebrations: Celebration[] }>>('/rewardsvc/celebrations?{tx}'),
  updateCelebrations: put<{ celebrationType: string | null; id: string | null }, unknown>(
    '/rewardsvc/celebrations?{tx}',
    'request',
  ),
  getRewardsRequest: get<void, MonthlyRewards>('/rewardsvc/monthly?{tx}'),
  postRewardsCallRequest: post<{ year: string; month: string }, MonthlyRewards>(
    '/rewardsvc/monthly?{tx}',
    'request',
  ),
  getRewardDetails: get<void, Envelope<unknown>>('/rewardsvc/details?{tx}'),
  getRewardsStaticData: get<void, Envelope<unknown>>('/rewardsvc/staticData?{tx}'),
} satisfies Record<string, Operation>;
