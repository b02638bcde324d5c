import { myCareTeam } from '@/care/state';
import { capital } from '@/format/capital';
import { namesApart } from '@/format/namesApart';
import { fullName } from '@/format/people';
import { canEdit } from '@/member/plan/canEdit';
import { hasPlanEnded } from '@/member/plan/cover';
import type {
  CareTeamProvider,
  CareTeamRight,
  FriendsAndFamilyMember,
} from '@/services/member/careTeamRecords';
import { createSelector } from '@/slices/createSelector';
import { FACILITIES } from './kinds/codes';

const care = myCareTeam.read;
const NOBODY: never[] = [];

export const getCareTeam = (root: object) => care(root).careTeamSuccess?.data;

/** To choose a new doctor takes a plan that pays them. */
const OF_PLAN: readonly CareTeamRight[] = ['managePcp', 'pcp'];

/** What the signed-in person may do with this care team. */
export const getPermissions = (root: object) => care(root).careTeamInitSuccess?.data?.rules ?? null;
export const mayEdit = (root: object, right: CareTeamRight) =>
  canEdit(getPermissions(root) ?? undefined, right) && !(OF_PLAN.includes(right) && hasPlanEnded(root));

/** Whether somebody else is about to take this doctor's place. */
export function hasSuccessor(root: object, { providerKey }: CareTeamProvider) {
  const physicians = getCareTeam(root)?.primaryCarePhysician ?? [];
  const isNow = physicians.some(physician => physician.isCurrentPCP && physician.providerKey === providerKey);
  return isNow && physicians.some(({ isUpcomingPCP }) => isUpcomingPCP);
}

export const getFamilyAndFriends = (root: object) => getCareTeam(root)?.friendsAndFamily ?? NOBODY;

/** How many people may make changes for the member. */
export const getDelegateCount = (root: object) =>
  getFamilyAndFriends(root).filter(({ privacySettings }) => privacySettings === 'edit').length;

export const getEmergencyContactCount = (root: object) =>
  care(root).emergencyContactsSuccess?.data?.emergencyContacts?.length ?? 0;

/** The people of the contract, for a choice of whose care team to see. */
const PeoplePickerDropDownData = createSelector(
  [(root: object) => care(root).careTeamInitSuccess?.data?.relationships],
  (people = []) =>
    namesApart(people).map((label, place) => ({ label, value: people[place]?.personNo ?? '' })),
);

/** The relative with this number in the contract; nobody for the member's own. */
export function getRelativeName(root: object, personNum?: string) {
  const isOwn = !personNum || personNum === care(root).PeoplePickerValue?.value;
  return isOwn ? undefined : PeoplePickerDropDownData(root).find(({ value }) => value === personNum)?.label;
}

type Kind = Pick<CareTeamProvider, 'providerType' | 'providerDetailTypeNm'>;

/** A place, and not somebody who works there. */
export const isFacility = ({ providerType, providerDetailTypeNm }: Kind) =>
  providerType === FACILITIES && providerDetailTypeNm?.toLowerCase() === 'facility';

/** A friend or relative as cards and forms show them. */
export const getfriendsFamily = ({
  relationship,
  phoneNum,
  privacySettings,
  inviteStatus,
  ...person
}: FriendsAndFamilyMember) => ({
  ...person,
  name: fullName(person),
  relation: capital(relationship),
  phone: phoneNum,
  access: capital(privacySettings),
  description: inviteStatus,
});
