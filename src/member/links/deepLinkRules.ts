import type { MemberFlags } from '@/services/member/configuration';

interface Visitor {
  flags: MemberFlags;
  /** The plan has not begun yet. */
  isPreEffective: boolean;
  /** The home was already open when the link came. */
  isHomeOpen: boolean;
}

type Rule = (visitor: Visitor) => boolean;

const hasPartOfMedicareOnly = ({ flags }: Visitor) => Boolean(flags.isMedSupp || flags.isMedRx);

/** The reason given for a page that the member had open when they reloaded the app. */
export const OWN_ADDRESS = 'ADDRESS';

/** Links for certain members, whatever the other rules say. */
const INVITED = new Map<string, Rule>([
  [
    'CLAIMSVIDEO',
    visitor => Boolean(visitor.flags.medicare || visitor.flags.isEgwp) && !hasPartOfMedicareOnly(visitor),
  ],
  ['CASEMANAGEMENT', visitor => Boolean(visitor.flags.medicare) && !hasPartOfMedicareOnly(visitor)],
  [
    'ONBOARDINGVIDEO',
    ({ flags, isHomeOpen }) => Boolean(flags.medicare) && isHomeOpen !== Boolean(flags.isEgwp),
  ],
  ['FINDCAREVIRTUALHEALTH', ({ isHomeOpen }) => !isHomeOpen],
  ['ONBOARDING', ({ flags }) => Boolean(flags.medicare)],
  [OWN_ADDRESS, () => true],
]);

/** Links that don't apply to some of the members who may follow the others. */
const CLOSED = new Map<string, Rule>([
  ['CASEMANAGEMENT', () => true],
  ['MATERNITYVIDEO', ({ flags, isPreEffective }) => isPreEffective || Boolean(flags.isPreACA)],
  ['SITEOFSERVICEVIDEO', ({ isPreEffective }) => isPreEffective],
  ['PREVENTIVEDIAGNOSTICVIDEO', ({ isPreEffective }) => isPreEffective],
]);

const followsLinks = ({ flags }: Visitor) =>
  !flags.medicare &&
  !flags.isDentalOnly &&
  !flags.isGroupDental &&
  !flags.isInactive &&
  !flags.isTorvaGroup &&
  !flags.isASOGroup;

/** Whether this member may follow a link that opened the app. `reason` says what the link is about. */
export const mayFollowLink = (reason: string, visitor: Visitor) =>
  Boolean(INVITED.get(reason)?.(visitor)) || (followsLinks(visitor) && !CLOSED.get(reason)?.(visitor));
