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

/** The request for the cards of the care plan. */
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

/** The amount due and the scheduled payments, both of which determine the text of the first card. */
const moneyRequests = (root: object): PayloadAction[] =>
  when(showPaymentsFlag(root), actions.accountBalanceRequest({}), schedulePaymentHistoryRequest());

/**
 * Requests for everything that the home asks the member to do, or announces for a certain time: payments, a nurse's
 * call, and renewing the plan. Another device or person may change these at any time.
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

/** The requests of all homes, in addition to the configuration that was loaded when the session started. */
function requestsOfAllHomes(root: object, layout: string): PayloadAction[] {
  return [
    // In the second brand, members load further cards themselves.
    ...when(layout !== 'digital' || !dashboard.read(root).carouselSuccess, carouselRequest(root)),
    actions.accessRulesRequest({}),
    ...moneyRequests(root),
    unboxYourPlan.actions.ubypInitRequest(),
    // The messages tab shows whether there are new ones. The older tab bar has no such tab.
    ...when(
      layout !== 'dashboard' && !getCaregiverStatus(root),
      actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES),
    ),
    ...when(getOrvStatus(root), careManagement.actions.actionScheduledCallsRequest()),
  ];
}

/** Data for the pages that open from the home. */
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

/** The banners, prompts and badges of the current home. */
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

/** Only the digital platform has badges for shortcuts and rewards, and photos of its members. */
const requestsOfFrogHome = () => [
  ...requestsOfOlderHomes(),
  ...when(
    getRoute() === 'digital',
    actions.getBadgesRequest(),
    actions.profileImageRequest(),
    o65rewards.actions.getO65RewardsRequest(),
  ),
];

/** Further requests for each generation of the home. */
const REQUESTS: Readonly<Record<string, (root: object) => PayloadAction[]>> = {
  navredesign: requestsOfCurrentHome,
  frog: requestsOfFrogHome,
};

/** The data on the first screen. Everything else is further down or on other pages. */
const SEEN_FIRST = [
  actions.getAgeInContentRequest,
  actions.accountBalanceRequest,
  schedulePaymentHistoryRequest,
  actions.actionMessageCenterNotificationRequest,
  actions.getCarouselRequest,
  actions.getDashboardPreferencesRequest,
].map(({ type }) => type);

/** Whether this request can wait while the member's own actions load data. */
export const canWait = ({ type }: PayloadAction) => !SEEN_FIRST.includes(type);

/** All requests of a home when it opens. Those that can wait are sent in this order, so visible content comes first. */
export const homeRequests = (root: object, layout = 'navredesign') => [
  ...(REQUESTS[layout] ?? requestsOfOlderHomes)(root),
  ...requestsOfAllHomes(root, layout),
  ...requestsAhead(root),
];
