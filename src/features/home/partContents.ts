import { areFilmsHidden, getOnboardingTasks } from '@/features/onboarding/selectors';
import { unboxYourPlan } from '@/features/onboarding/state';
import { careManagement, isKnownCall, nextCallOf } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { getNavigationItems, isNews } from '@/member/links/navigationItems';
import { getMainDashboardShortcuts } from '@/member/links/shortcuts';
import { canEdit } from '@/member/plan/canEdit';
import { getCaregiverStatus, getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import {
  getDashboardConfig,
  getPermissions,
  getPrebillContent,
  getStickyContent,
  getSundaySkyDashboardContent,
} from '@/member/plan/memberInfo';
import { getCarePlanCarousel } from '@/services/byRoute/carePlan';
import { createSelector } from '@/slices/createSelector';
import { getCards } from './selectors';

/** Whether there is something to show: an empty list is nothing. */
export const has = (part: (root: object) => unknown) => (root: object) => {
  const found = part(root);
  return Array.isArray(found) ? found.length > 0 : Boolean(found);
};

export type PartState = 'loading' | 'failed' | 'held' | undefined;

/**
 * `holds` tells whether the last answer has something to show; null before the first. What is held stays on show while
 * a newer answer is on its way, and when that one fails.
 */
export function partState(holds: boolean | null, isFetching: boolean, failure: unknown): PartState {
  if (holds !== null) return holds ? 'held' : undefined;
  if (isFetching) return 'loading';
  return failure ? 'failed' : undefined;
}

export function getCardsState(root: object): PartState {
  // Some plans have no cards: for them no back end would answer.
  if (!getCarePlanCarousel({ isOrvStatus: getOrvStatus(root) })) return undefined;
  const { carouselFetching, carouselSuccess, carouselError } = dashboard.read(root);
  return partState(carouselSuccess && getCards(root).length > 0, carouselFetching, carouselError);
}

/** Cards that the member is done with make room for others. */
export const hasDoneCards = (root: object) => dashboard.read(root).limitedDeleteArr.length > 0;

const getCalls = (root: object) => careManagement.read(root).scheduledCallsSuccess?.data ?? [];

export const getNextCall = (root: object) => nextCallOf(getCalls(root));

/** The destinations that the member has put on the home. */
export const getShortcuts = createSelector([getMainDashboardShortcuts], shortcuts =>
  shortcuts.filter(({ isShortcut }) => isShortcut),
);

export const getClaimsShortcut = (root: object) =>
  getMainDashboardShortcuts(root).find(({ key }) => key?.toLowerCase() === 'claims');

const hasTabs = (root: object) => Boolean(getDashboardConfig(root)?.data?.tabItems?.length);

export const ZEROZUZ = 'myZerozuz';

/** Links that the app adds to those of the back end. */
export const OWN_TITLES = new Map<string, 'myZerozuz' | 'thirdPartySharing'>([
  [ZEROZUZ, 'myZerozuz'],
  ['ThirdParty', 'thirdPartySharing'],
]);

/** On the older platform the same list makes the tab bar. A link without a name would be an empty row. */
export const getQuickLinks = createSelector(
  [getNavigationItems, hasTabs, getCaregiverStatus],
  (items, isNewer, isCaregiver) =>
    items.filter(
      ({ key, title }) =>
        isNewer &&
        (title || OWN_TITLES.has(key)) &&
        key !== 'View ID Card' &&
        !(isCaregiver && key === ZEROZUZ),
    ),
);

/** Few members have a call: it gets no place before it is known. */
export function getCallState(root: object): PartState {
  if (getNextCall(root)) return 'held';
  return careManagement.read(root).scheduledCallsError || !getCalls(root).every(isKnownCall)
    ? 'failed'
    : undefined;
}

export const hasOpenTasks = (root: object) => getOnboardingTasks(root).some(({ isDone }) => !isDone);

/** New members have first steps, or learn that these could not come. */
export const isNewMember = (root: object) =>
  hasOpenTasks(root) ||
  (getMemberContractPlanName(root).onBoardingFlag === false &&
    unboxYourPlan.read(root).ubypInitFailure !== null);

export const getAlerts = createSelector(
  [(root: object) => dashboard.read(root).dashboardContentSuccess?.data?.alerts],
  (alerts = []) => alerts.filter(alert => alert.title && isNews(alert)),
);

/** The plan for next year, while the member is asked to keep it. */
export const getRenewal = createSelector(
  [getPrebillContent, (root: object) => dashboard.read(root).planRenewalSuccess?.data],
  (words, plan) => (words && plan?.cws_url ? { words, plan, link: plan.cws_url } : undefined),
);

export const getBehavioralHealth = (root: object) =>
  canEdit(getPermissions(root), 'behavioralHealthBanner')
    ? dashboard.read(root).behavioralHealthSuccess?.personalizedContent?.[0]
    : undefined;

/** What the planning center says of itself to members who will soon have Medicare. */
export const getPlanningCenter = (root: object) =>
  dashboard.read(root).AgeInContentSuccess?.data?.at(-1)?.body?.child;

const NO_CARDS: readonly never[] = [];
export const getOtcCards = (root: object) => dashboard.read(root).medicareOTCSuccess?.data ?? NO_CARDS;

export const getFilms = createSelector([getSundaySkyDashboardContent, areFilmsHidden], (films, areHidden) =>
  areHidden ? [] : films.filter(({ visible }) => visible),
);

/** The plan's own word at the end of the page. */
export const getNotice = (root: object) => getStickyContent(root)?.[0]?.body;
