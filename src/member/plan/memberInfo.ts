import { shortName } from '@/format/people';
import type { AccessRight, MemberView } from '@/services/member/configuration';
import type { ContentItem } from '@/services/member/content';
import { login } from '@/session/login';
import { createSelector } from '@/slices/createSelector';
import { dashboard } from '../dashboard';
import { getCaregiverStatus } from './contracts';
import { getMemberContractPlanName } from './memberFlags';

const NO_VIEW: MemberView = {};
const NO_RULES: Readonly<Record<string, AccessRight>> = {};

export const getDashboardConfig = (root: object) => dashboard.read(root).config;

/** Whom this session is about: for caregivers, the person they help. */
function getMemberView(root: object): MemberView {
  const { config, getDelegateConfigSuccess } = dashboard.read(root);
  const helped = getCaregiverStatus(root) ? getDelegateConfigSuccess?.data.memberView : undefined;
  return helped ?? config?.data?.memberView ?? NO_VIEW;
}

/** Who signed in is known by name before, and without, the plan's record of them. */
const getSignedIn = (root: object) => login.read(root).userInterstitialSuccess?.partyInfo;

export const getMemberInfo = (root: object): MemberView['demographicInfo'] =>
  getMemberView(root).demographicInfo ?? (getCaregiverStatus(root) ? undefined : getSignedIn(root));

/** What whoever holds the phone is called, also while they act for somebody else. */
export const getOwnName = (root: object) => shortName(getSignedIn(root)) || shortName(getMemberInfo(root));

/** Some who look after a member see the plan, but change nothing. A right that nobody told of is none. */
export const mayOnlyLook = (root: object) =>
  getCaregiverStatus(root) && dashboard.read(root).getDelegateConfigSuccess?.delegateAccess !== 'edit';

/** "SPOUSE" for a partner on the member's plan. */
export const getMemberRole = (root: object) => getMemberView(root).role;

export const getMemberContractInfo = createSelector(
  [getMemberView, getMemberContractPlanName],
  ({ contract }, { isHMO = false }) => contract && { ...contract, isHMO },
);

/** What the signed-in person may do on the home, by the name of its section. */
export const getPermissions = (root: object) =>
  dashboard.read(root).accessRulesSuccess?.data?.rules ?? NO_RULES;

const homeContents = (root: object) => dashboard.read(root).dashboardContentSuccess?.data;

export const getStickyContent = (root: object) => homeContents(root)?.sticky;
export const getPrebillContent = (root: object) => homeContents(root)?.preBill;

interface ContentCard {
  visible?: boolean;
  name?: string;
  header?: string;
  /** The drawing that stands for a film. */
  video?: string;
}

/** The heading of what the editors have written, which arrives as the pieces of a page. The last one counts. */
export const headingOf = ({ body }: ContentItem) =>
  body?.child?.findLast(({ attr, child }) => attr?.class === 'header' && child?.length)?.child?.[0]?.text;

/** A film's card needs a heading. */
export const dataMapper = (items: readonly ContentItem[] | null = []): ContentCard[] =>
  (items ?? []).map(item => {
    const { visible, name } = item;
    const header = headingOf(item);
    return header === undefined ? { visible, name } : { visible, name, header, video: 'onBoardingThumbnail' };
  });

const getClaimsFilms = createSelector(
  [(root: object) => dashboard.read(root).claimsSskyContentSuccess ?? undefined],
  dataMapper,
);
export const getClaimsFilm = (root: object) => getClaimsFilms(root).find(({ visible }) => visible);

export const getSundaySkyDashboardContent = createSelector(
  [(root: object) => homeContents(root)?.sundaySky],
  dataMapper,
);
