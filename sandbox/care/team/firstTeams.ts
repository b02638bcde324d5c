import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import { emailOf, emailOfPerson, phoneOf } from '../../account/books';
import { day } from '../../members/days';
import { members } from '../../members/members';
import { providerNamed } from '../providers';
import type { CareTeam } from './careTeams';

const physician = (name: string) => ({
  id: `T${providerNamed(name).key}`,
  key: providerNamed(name).key,
  from: day({ years: -2 }),
});

const keysOf = (...names: string[]) => names.map(name => providerNamed(name).key);

/** Some are members, or could be, and known to the plan. */
function reachOf(id: string, firstName: string, lastName: string) {
  const known = lastName === 'Sample' && members.find(member => member.firstName === firstName);
  return known
    ? { email: emailOf(known), phoneNum: phoneOf(known) }
    : {
        email: emailOfPerson({ firstName, lastName }),
        phoneNum: `30${id.charAt(1)}55501${id.slice(-2)}`,
      };
}

const person = (
  id: string,
  firstName: string,
  lastName: string,
  rest: FriendsAndFamilyMember,
): FriendsAndFamilyMember => ({
  id,
  firstName,
  lastName,
  ...reachOf(id, firstName, lastName),
  role: 'DEL',
  status: 'Active',
  inviteStatus: 'Accepted',
  inviteExpired: false,
  emergencyContact: 'N',
  ...rest,
});

/** Who looks after somebody before they change anything: by contract, and by the person on it. */
const TEAMS: Readonly<Record<string, () => Partial<CareTeam>>> = {
  'C1001/01': () => ({
    physicians: [physician('Dr. Nadia Brandt')],
    favorites: keysOf('Dr. Ruth Okafor', 'Dr. Amara Lindqvist', 'Dr. Odile Marchetti', 'Linden Pharmacy'),
    friends: [person('F101', 'Ben', 'Sample', { relationship: 'spouse', privacySettings: 'view' })],
  }),
  'C1001/02': () => ({ physicians: [physician('Dr. Nadia Brandt')] }),
  'C1001/03': () => ({ physicians: [physician('Dr. Lucía Ferrer')] }),
  'C1002/01': () => ({
    physicians: [physician('Dr. Odile Marchetti')],
    favorites: keysOf('Dr. Ruth Okafor', 'Harbor Medical Center', 'Market Square Pharmacy'),
    friends: [
      person('F201', 'Fay', 'Sample', {
        relationship: 'daughter',
        privacySettings: 'view',
        emergencyContact: 'Y',
      }),
    ],
  }),
  'C1003/01': () => ({
    favorites: keysOf('Dr. Nadia Brandt', 'Linden General Hospital'),
    friends: [
      person('F301', 'Greta', 'Sample', {
        relationship: 'daughter',
        privacySettings: 'edit',
        emergencyContact: 'Y',
      }),
      person('F302', 'Oscar', 'Lindgren', { relationship: 'friend', privacySettings: 'edit' }),
      person('F303', 'Paula', 'Lindgren', {
        relationship: 'friend',
        privacySettings: 'view',
        status: 'Pending',
        inviteStatus: 'Pending',
        daysRemaining: 12,
      }),
      person('F304', 'Walter', 'Sample', {
        relationship: 'brother',
        privacySettings: 'view',
        status: 'Expired',
        inviteStatus: 'Expired',
        inviteExpired: true,
        daysRemaining: 0,
      }),
    ],
  }),
  // Without a primary care physician: a PPO plan leaves that to its members.
  'C1004/02': () => ({ favorites: keysOf('Dr. Amara Lindqvist', 'Dr. Ruth Okafor', 'Linden Urgent Care') }),
  'C1005/01': () => ({
    physicians: [physician('Dr. Nadia Brandt')],
    friends: [
      person('F501', 'Flora', 'Sample', {
        relationship: 'spouse',
        privacySettings: 'view',
        emergencyContact: 'Y',
      }),
    ],
  }),
};

export const firstTeam = (contract: string, personNumber: string): CareTeam => ({
  physicians: [],
  favorites: [],
  friends: [],
  ...TEAMS[`${contract}/${personNumber}`]?.(),
});
