import { createSelector } from 'reselect';
import { shortName } from '@/format/people';
import type { AccessRight, MemberView } from '@/services/member/configuration';
import type { ContentItem } from '@/services/member/content';
import { login } from '@/session/login';
import { dashboard } from '../dashboard';
import { getCaregiverStatus } from './contracts';
import { getMemberContractPlanName } from './memberFlags';

const NO_VIEW: MemberView = {};
const NO_RULES: Readonly<Record<string, AccessRight>> = {};

export const getDashboardConfig = (root: object) => dashboard.read(root).config;

/** The person that this session is about: for caregivers, whom they help. */
function getMemberView(root: object): MemberView {
  const { config, getDelegateConfigSuccess } = dashboard.read(root);
  const helped = getCaregiverStatus(root) ? getDelegateConfigSuccess?.data.memberView : undefined;
  return helped ?? config?.data?.memberView ?? NO_VIEW;
}

/** The sign-in gives the member's name before the plan's record loads, or if there is none. */
const getSignedIn = (root: object) => login.read(root).userInterstitialSuccess?.partyInfo;

export const getMemberInfo = (root: object): MemberView['demographicInfo'] =>
  getMemberView(root).demographicInfo ?? (getCaregiverStatus(root) ? undefined : getSignedIn(root));

/** The name of the person who uses the app, even while they act for somebody else. */
export const getOwnName = (root: object) => shortName(getSignedIn(root)) || shortName(getMemberInfo(root));

/** Some helpers may see the plan but change nothing. Until their rights are known, no helper may. */
export const mayOnlyLook = (root: object) =>
  getCaregiverStatus(root) && dashboard.read(root).getDelegateConfigSuccess?.delegateAccess !== 'edit';

/** "SPOUSE" for a partner on the member's plan. */
export const getMemberRole = (root: object) => getMemberView(root).role;

export const getMemberContractInfo = createSelector(
  [getMemberView, getMemberContractPlanName],
  ({ contract }, { isHMO = false }) => contract && { ...contract, isHMO },
);

/** The signed-in person's rights on the home, by the name of the section. */
export const getPermissions = (root: object) =>
  dashboard.read(root).accessRulesSuccess?.data?.rules ?? NO_RULES;

const homeContents = (root: object) => dashboard.read(root).dashboardContentSuccess?.data;

export const getStickyContent = (root: object) => homeContents(root)?.sticky;
export const getPrebillContent = (root: object) => homeContents(root)?.preBill;

interface ContentCard {
  visible?: boolean;
  name?: string;
  header?: string;
  /** The picture that stands for a video. */
  video?: string;
}

/** The heading of an editor's text, which arrives in the parts of a page. The last one counts. */
export const headingOf = ({ body }: ContentItem) =>
  body?.child?.findLast(({ attr, child }) => attr?.class === 'header' && child?.length)?.child?.[0]?.text;

/** A video's card needs a heading. */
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
