import { unboxYourPlan } from '@/features/onboarding/state';
import { SchedulePaymentHistory } from '@/features/payments/state';
import { myAccount } from '@/member/account';
import { careManagement, nextCallOf } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { showPaymentsFlag } from '@/member/links/navigationKeys';
import { o65rewards } from '@/member/olderRewards';
import { getCaregiverStatus, getOrvStatus } from '@/member/plan/contracts';
import { networks } from '@/member/plan/networks';
import { member } from '@/member/plan/olderMember';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';
import { appVersion } from '@/native/device/device';
import { getRoute } from '@/services/platform';
import { settings } from '@/session/settings';
import type { PayloadAction } from '@/slices/actions';

const { actions } = dashboard;
const { schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;
const when = (condition: unknown, ...requests: PayloadAction[]) => (condition ? requests : []);

/** Asks for the cards of the care plan. */
export function carouselRequest(root: object) {
  const rules = member.read(root).visibilityRules;
  return actions.getCarouselRequest({
    page: 1,
    wellnessEntity: rules?.wellnessEntity ?? '',
    carouselRuleKey: rules?.ruleKey ?? '',
    appVersion,
    isOrvStatus: getOrvStatus(root),
  });
}

/** What there is to pay, and what the member has planned to pay: both decide what the first card says. */
const moneyRequests = (root: object): PayloadAction[] =>
  when(showPaymentsFlag(root), actions.accountBalanceRequest({}), schedulePaymentHistoryRequest());

/**
 * What the home asks of the member, or promises for a certain time: sums to pay, a nurse's call, a plan to renew. Another
 * device or person may have changed it at any time.
 */
export function urgentRequests(root: object): PayloadAction[] {
  const nextCall = nextCallOf(careManagement.read(root).scheduledCallsSuccess?.data);
  const cards = dashboard.read(root).carouselSuccess?.data?.tasks ?? [];
  return [
    ...moneyRequests(root),
    ...when(nextCall, careManagement.actions.actionScheduledCallsRequest()),
    ...when(
      cards.some(({ data }) => data?.link === 'RenewMyPlan'),
      carouselRequest(root),
    ),
  ];
}

/** What every home shows, beyond the configuration that the start of the session brought. */
function requestsOfAllHomes(root: object, layout: string): PayloadAction[] {
  return [
    // The second brand's members ask for other cards themselves.
    ...when(layout !== 'digital' || !dashboard.read(root).carouselSuccess, carouselRequest(root)),
    actions.accessRulesRequest({}),
    ...moneyRequests(root),
    unboxYourPlan.actions.ubypInitRequest(),
    // The tab of the messages marks new ones. The older tab bar has none.
    ...when(
      layout !== 'dashboard' && !getCaregiverStatus(root),
      actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES),
    ),
    ...when(getOrvStatus(root), careManagement.actions.actionScheduledCallsRequest()),
  ];
}

/** What the pages behind it need. */
function requestsAhead(root: object): PayloadAction[] {
  const { eligibilitySuccess } = careManagement.read(root);
  const { networkCodesSuccess } = networks.read(root);
  const { myAccountSuccess } = myAccount.read(root);
  const isOlder = getRoute() === 'legacy';
  return [
    ...when(
      !settings.read(root).initializedLegacy && !eligibilitySuccess,
      careManagement.actions.actionEligibilityRequest(),
    ),
    ...when(
      !isOlder && !networkCodesSuccess,
      networks.actions.networkCodesRequest({ orvStatus: getOrvStatus(root) }),
    ),
    ...when(
      !isOlder && !myAccountSuccess,
      myAccount.actions.actionMyAccountRequest({}),
      myAccount.actions.getAccountConfigRequest(),
    ),
  ];
}

/** The banners, prompts and marks of the current home. */
function requestsOfCurrentHome(root: object): PayloadAction[] {
  const isMedicare = getOrvStatus(root);
  return [
    actions.getDashboardContentRequest({}),
    actions.planRenewalRequest({}),
    actions.getBehavioralHealthRequest(),
    ...when(isMedicare, actions.postMedicareOTCRequest()),
    ...when(
      !isMedicare,
      actions.getAgeInContentRequest({ doctype: 'carousalCard', contentType: 'medicareagein' }),
    ),
  ];
}

const requestsOfOlderHomes = () => [actions.getDashboardPreferencesRequest({})];

/** Only the digital platform counts news for shortcuts and rewards, and has photos of its members. */
const requestsOfFrogHome = () => [
  ...requestsOfOlderHomes(),
  ...when(
    getRoute() === 'digital',
    actions.getBadgesRequest(),
    actions.profileImageRequest(),
    o65rewards.actions.getO65RewardsRequest(),
  ),
];

/** What the generations of the home need beside that. */
const REQUESTS: Readonly<Record<string, (root: object) => PayloadAction[]>> = {
  navredesign: requestsOfCurrentHome,
  frog: requestsOfFrogHome,
};

/** What the first screens show. All else lies further down, or behind a press. */
const SEEN_FIRST = [
  actions.getAgeInContentRequest,
  actions.accountBalanceRequest,
  schedulePaymentHistoryRequest,
  actions.actionMessageCenterNotificationRequest,
  actions.getCarouselRequest,
  actions.getDashboardPreferencesRequest,
].map(({ type }) => type);

/** Whether a member who presses something meanwhile gets the answer to that first. */
export const canWait = ({ type }: PayloadAction) => !SEEN_FIRST.includes(type);

/** Everything that a home asks for when it opens. What can wait goes in this order: first what can be seen. */
export const homeRequests = (root: object, layout = 'navredesign') => [
  ...(REQUESTS[layout] ?? requestsOfOlderHomes)(root),
  ...requestsOfAllHomes(root, layout),
  ...requestsAhead(root),
];
