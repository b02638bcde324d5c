/*
 * Serves the rewards pages from the member's rewards book: totals, the list of activities, gift
 * cards, celebrations and the monthly view. The reading operations work out their figures from the
 * book at each request, in cents or points, and turn them into texts at the end. Joining,
 * redeeming and dismissing a celebration change the book, each after a check of the caller's
 * rights. The launchpad's total comes from the same function as the one on the rewards page, so
 * the two agree.
 */
import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import {
  type RewardsInit,
  type RewardsQuery,
  type RewardsTotal,
  rewardsOperations,
} from '../../src/services/member/rewards';
import { checkIsOwn, checkMayChange } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { day } from '../members/days';
import { languageOf, mayChange, openDelegation, openPlan } from '../members/openPlan';
import { peopleSeen } from '../members/peopleSeen';
import { pointsOffered } from '../members/tasks';
import { tellOfHelp } from '../post/tellOfHelp';
import {
  bookFor,
  centsLeft,
  centsOf,
  centsOnCard,
  centsUnderWay,
  dollars,
  hasRewards,
  pointsThisYear,
  type Redemption,
  rewardsOf,
} from '../rewards/books';
import { fillGiftCard } from '../rewards/giftCard';
import { monthOf } from '../rewards/months';

function totalOf(asking: Asking): RewardsTotal {
  const book = bookFor(asking);
  const points = pointsThisYear(book);
  // While a gift card is under way, its amount stands in for what is left. With 2500 cents under
  // way and 700 left, the page shows 2500 as in progress; with nothing under way, it shows 700 as
  // available.
  const underWay = centsUnderWay(book);
  return {
    earnedPoints: points,
    maxPoints: points + pointsOffered(asking),
    earnedAmt: dollars(centsOf(points)),
    redeemedAmount: dollars(centsOnCard(book)),
    availableToRedeem: dollars(underWay || centsLeft(book)),
    availablePoints: underWay || centsLeft(book),
    cashCardsShipped: book.cardsShipped,
    redemptionStatus: underWay ? 'in-progress' : 'available',
    lastUpdatedDate: day(),
  };
}

function earnedBy(asking: Asking, { memberName = [], activityType = [], sortOrder }: RewardsQuery) {
  const language = languageOf(asking);
  // Names are added to activities only if the caller sees more than one person, since they would
  // tell a single member nothing.
  const isFamily = peopleSeen(asking).length > 1;
  // An empty or missing filter lets everything through. If both filters are given, an activity has
  // to pass both.
  const found = bookFor(asking).earned.filter(
    ({ person, paidIn }) =>
      (!memberName.length || memberName.includes(person)) &&
      (!activityType.length || activityType.includes(paidIn)),
  );
  // Any sortOrder but 'asc' keeps the order of the book. The copy is there because reverse works
  // in place.
  return (sortOrder === 'asc' ? [...found].reverse() : found).map(({ name, person, date, points }) => ({
    icon: 'ribbon_icon' as const,
    activityName: person && isFamily ? `${name[language]}, ${person}` : name[language],
    activityDate: date,
    activityAmt: dollars(centsOf(points)),
    activityPts: points.toLocaleString('en-US'),
  }));
}

const METHODS = {
  en: { card: 'Gift card', underWay: 'Gift card, on its way' },
  es: { card: 'Tarjeta de regalo', underWay: 'Tarjeta de regalo, en camino' },
};

const redeemedBy = (asking: Asking) =>
  bookFor(asking).redeemed.map(({ date, cents, isUnderWay }: Redemption) => ({
    method: METHODS[languageOf(asking)][isUnderWay ? 'underWay' : 'card'],
    date,
    activityDate: date,
    amountRedeemed: dollars(cents),
  }));

answer(rewardsOperations, {
  getNewRewardsInit: (call): { data: RewardsInit } => {
    // Without an open plan, the flags are empty and there is no contract: isGroup is then false,
    // and isDependent is true.
    const { flags = {}, contract } = openPlan(call) ?? {};
    const right = mayChange(call) ? 'edit' : 'view';
    const isGroup = flags.isGroup === true;
    return {
      data: {
        rules: {
          rewardsActivated: rewardsOf(call).hasJoined ? 'edit' : 'none',
          displayRedemptionLink: right,
          displayUsageSummary: 'view',
          displayMemberFilter: peopleSeen(call).length > 1 ? 'view' : 'none',
        },
        flags: {
          // Members keep what they have earned, even after the plan has ended.
          isRewardsEligible: hasRewards(call) || rewardsOf(call).hasJoined,
          isGroup,
          isDependent: contract?.principalRole !== 'MEM',
          isIU65: !isGroup,
        },
      },
    };
  },
  postNewRewards: call => {
    const book = bookFor(call);
    // Both ends of the range are included, hence the + 1 in the slice below: [0, 10] gives eleven
    // activities, and the next page would start at 11.
    const [from = 0, to = 10] = call.request.range ?? [];
    // Filtered once and kept whole, because totalRewardActivities counts all matches and not just
    // those on this page.
    const earned = earnedBy(call, call.request);
    return {
      data: {
        rewardsTotal: totalOf(call),
        rewardsSummary: [
          { key: 'ERB' },
          { key: 'ATGC', YTD: dollars(centsOnCard(book)) },
          { key: 'REB', YTD: dollars(centsLeft(book)) },
        ],
        rewardsActivity: earned.slice(from, to + 1),
        redeemedRewards: redeemedBy(call),
        totalRewardActivities: earned.length,
      },
    };
  },
  getRewardTaskInit: () => ({ data: { hasTasks: true } }),
  getRewardsFilter: call => ({
    data: {
      members: peopleSeen(call).map(({ firstName }) => ({ name: firstName })),
      activityTypes: ['points', 'dollars'],
    },
  }),
  putRewardsActivation: call => {
    checkMayChange(call);
    // Joining needs a plan with rewards. Joining again changes nothing, since the flag is simply
    // set once more.
    if (!hasRewards(call)) throw refuse(403, 'This plan has no rewards');
    rewardsOf(call).hasJoined = true;
    return { data: { message: 'activated' } };
  },
  rewardsRedemption: call => {
    checkMayChange(call);
    if (!hasRewards(call) || !rewardsOf(call).hasJoined) throw refuse(403, 'Not in the rewards program');
    // Filling the card is the change itself, so it follows the checks. If there is nothing to put
    // on it, the request ends with 409 before a message about a helper is sent.
    if (!fillGiftCard(call)) throw refuse(409, 'There is nothing to redeem');
    tellOfHelp(call, 'rewardsByHelper');
    return { data: { message: 'redeemed' } };
  },
  // If helpers saw a celebration, the member wouldn't see it any more.
  getCelebrations: call => ({
    data: { celebrations: openDelegation(call) ? [] : rewardsOf(call).celebrations },
  }),
  postRewardsCallRequest: call => ({
    data: monthOf(call, call.request),
    totalEarned: dollars(centsLeft(bookFor(call))),
    link: 'https://example.com/ardevo',
  }),
  // Like the operation above, but for the current month, which is cut out of a day such as
  // 2031-04-09: "2031" and "04".
  getRewardsRequest: call => ({
    data: monthOf(call, { year: day().slice(0, 4), month: day().slice(5, 7) }),
    totalEarned: dollars(centsLeft(bookFor(call))),
    link: 'https://example.com/ardevo',
  }),
  updateCelebrations: call => {
    checkIsOwn(call);
    const book = rewardsOf(call);
    // An unknown id leaves the list as it was, so the app can repeat this request without harm.
    book.celebrations = book.celebrations.filter(({ id }) => id !== call.request.id);
    return {};
  },
});

answer(careLaunchpadOperations, {
  getCareLaunchRewardsRequest: call => ({ data: { rewardsTotal: totalOf(call) } }),
});
