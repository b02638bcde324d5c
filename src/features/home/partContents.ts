import { createSelector } from 'reselect';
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
import { getCards } from './selectors';

/** Whether there is something to show. An empty list doesn't count. */
export const has = (part: (root: object) => unknown) => (root: object) => {
  const found = part(root);
  return Array.isArray(found) ? found.length > 0 : Boolean(found);
};

export type PartState = 'loading' | 'failed' | 'held' | undefined;

/**
 * `holds` says whether the latest answer has something to show, and is null before the first one. Existing content
 * stays visible while a newer answer is loading, or if that fails.
 */
export function partState(holds: boolean | null, isFetching: boolean, failure: unknown): PartState {
  if (holds !== null) return holds ? 'held' : undefined;
  if (isFetching) return 'loading';
  return failure ? 'failed' : undefined;
}

export function getCardsState(root: object): PartState {
  // Some plans have no cards, and no back end for them.
  if (!getCarePlanCarousel({ isOrvStatus: getOrvStatus(root) })) return undefined;
  const { carouselFetching, carouselSuccess, carouselError } = dashboard.read(root);
  return partState(carouselSuccess && getCards(root).length > 0, carouselFetching, carouselError);
}

/** Removing cards makes room for new ones. */
export const hasDoneCards = (root: object) => dashboard.read(root).limitedDeleteArr.length > 0;

const getCalls = (root: object) => careManagement.read(root).scheduledCallsSuccess?.data ?? [];

export const getNextCall = (root: object) => nextCallOf(getCalls(root));

/** The shortcuts that the member has put on the home. */
export const getShortcuts = createSelector([getMainDashboardShortcuts], shortcuts =>
  shortcuts.filter(({ isShortcut }) => isShortcut),
);

export const getClaimsShortcut = (root: object) =>
  getMainDashboardShortcuts(root).find(({ key }) => key?.toLowerCase() === 'claims');

const hasTabs = (root: object) => Boolean(getDashboardConfig(root)?.data?.tabItems?.length);

export const ZEROZUZ = 'myZerozuz';

/** The titles of links that the app adds to those from the back end. */
export const OWN_TITLES = new Map<string, 'myZerozuz' | 'thirdPartySharing'>([
  [ZEROZUZ, 'myZerozuz'],
  ['ThirdParty', 'thirdPartySharing'],
]);

/** On the older platform, the tab bar shows this list instead. Links without a title would be empty rows. */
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

/** Few members have a scheduled call, so no space is reserved while this is loading. */
export function getCallState(root: object): PartState {
  if (getNextCall(root)) return 'held';
  return careManagement.read(root).scheduledCallsError || !getCalls(root).every(isKnownCall)
    ? 'failed'
    : undefined;
}

export const hasOpenTasks = (root: object) => getOnboardingTasks(root).some(({ isDone }) => !isDone);

/** New members have open tasks, or see a notice that these couldn't be loaded. */
export const isNewMember = (root: object) =>
  hasOpenTasks(root) ||
  (getMemberContractPlanName(root).onBoardingFlag === false &&
    unboxYourPlan.read(root).ubypInitFailure !== null);

export const getAlerts = createSelector(
  [(root: object) => dashboard.read(root).dashboardContentSuccess?.data?.alerts],
  (alerts = []) => alerts.filter(alert => alert.title && isNews(alert)),
);

/** The plan for next year, while the member can renew. */
export const getRenewal = createSelector(
  [getPrebillContent, (root: object) => dashboard.read(root).planRenewalSuccess?.data],
  (words, plan) => (words && plan?.cws_url ? { words, plan, link: plan.cws_url } : undefined),
);

export const getBehavioralHealth = (root: object) =>
  canEdit(getPermissions(root), 'behavioralHealthBanner')
    ? dashboard.read(root).behavioralHealthSuccess?.personalizedContent?.[0]
    : undefined;

/** The planning center's introduction for members who will soon have Medicare. */
export const getPlanningCenter = (root: object) =>
  dashboard.read(root).AgeInContentSuccess?.data?.at(-1)?.body?.child;

const NO_CARDS: readonly never[] = [];
export const getOtcCards = (root: object) => dashboard.read(root).medicareOTCSuccess?.data ?? NO_CARDS;

export const getFilms = createSelector([getSundaySkyDashboardContent, areFilmsHidden], (films, areHidden) =>
  areHidden ? [] : films.filter(({ visible }) => visible),
);

/** The plan's own notice at the end of the page. */
export const getNotice = (root: object) => getStickyContent(root)?.[0]?.body;
