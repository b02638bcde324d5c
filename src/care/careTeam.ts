import { startOfDay } from 'date-fns/startOfDay';
import { createSelector } from 'reselect';
import { myCareTeam } from '@/care/state';
import { capital } from '@/format/capital';
import { namesApart } from '@/format/namesApart';
import { fullName } from '@/format/people';
import { readDate } from '@/format/readDate';
import { clockIn, PLAN_ZONE } from '@/format/zones';
import { canEdit } from '@/member/plan/canEdit';
import { hasPlanEnded } from '@/member/plan/cover';
import type {
  CareTeamProvider,
  CareTeamRight,
  FriendsAndFamilyMember,
} from '@/services/member/careTeamRecords';
import { FACILITIES } from './kinds/codes';

const care = myCareTeam.read;
const NOBODY: never[] = [];

export const getCareTeam = (root: object) => care(root).careTeamSuccess?.data;

/** Rights that need an active plan, because it must pay for the new doctor. */
const OF_PLAN: readonly CareTeamRight[] = ['managePcp', 'pcp'];

/** The signed-in person's rights to this care team. */
export const getPermissions = (root: object) => care(root).careTeamInitSuccess?.data?.rules ?? null;
export const mayEdit = (root: object, right: CareTeamRight) =>
  canEdit(getPermissions(root) ?? undefined, right) && !(OF_PLAN.includes(right) && hasPlanEnded(root));

/** Whether another doctor is about to replace this one. */
export function hasSuccessor(root: object, { providerKey }: CareTeamProvider) {
  const physicians = getCareTeam(root)?.primaryCarePhysician ?? [];
  const isNow = physicians.some(physician => physician.isCurrentPCP && physician.providerKey === providerKey);
  return isNow && physicians.some(({ isUpcomingPCP }) => isUpcomingPCP);
}

export const getFamilyAndFriends = (root: object) => getCareTeam(root)?.friendsAndFamily ?? NOBODY;

/** Whether an invitation can no longer be accepted. */
export const isExpired = ({ status, inviteExpired }: FriendsAndFamilyMember) =>
  inviteExpired === true || status === 'Expired';

/** Whether somebody's last day as a helper has passed, where the plan is. */
export function hasPassed(lastDay?: string | null) {
  const day = readDate(lastDay ?? '');
  return day !== undefined && day < startOfDay(clockIn(PLAN_ZONE));
}

/** The people who may make changes for the member, including those who are still invited to. */
export const editorsAmong = (friends: readonly FriendsAndFamilyMember[]) =>
  friends.filter(
    friend => friend.privacySettings === 'edit' && !hasPassed(friend.expirationDate) && !isExpired(friend),
  );

export const getDelegateCount = (root: object) => editorsAmong(getFamilyAndFriends(root)).length;

export const getEmergencyContactCount = (root: object) =>
  care(root).emergencyContactsSuccess?.data?.emergencyContacts?.length ?? 0;

/** The people on the contract, as options for whose care team to show. */
const PeoplePickerDropDownData = createSelector(
  [(root: object) => care(root).careTeamInitSuccess?.data?.relationships],
  (people = []) =>
    namesApart(people).map((label, place) => ({ label, value: people[place]?.personNo ?? '' })),
);

/** The name of the relative with this number on the contract, or undefined for the member. */
export function getRelativeName(root: object, personNum?: string) {
  const isOwn = !personNum || personNum === care(root).PeoplePickerValue?.value;
  return isOwn ? undefined : PeoplePickerDropDownData(root).find(({ value }) => value === personNum)?.label;
}

type Kind = Pick<CareTeamProvider, 'providerType' | 'providerDetailTypeNm'>;

/** True for a place, but not for the people who work there. */
export const isFacility = ({ providerType, providerDetailTypeNm }: Kind) =>
  providerType === FACILITIES && providerDetailTypeNm?.toLowerCase() === 'facility';

/** A friend or relative in the form that cards and forms use. */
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
