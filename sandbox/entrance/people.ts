import type { IdentificationRequest } from '../../src/services/registration/identification';
import { emailOf, homeOf, isSameEmail } from '../account/books';
import { refuse } from '../answering';
import { invitationsIn, welcomeIdOf } from '../care/team/invitations';
import { memberOf, userIdOf } from '../members/accounts';
import { type DemoMember, members } from '../members/members';
import { memoryOf } from '../memory';
import { countTry } from '../post/tries';
import { givenUp } from './givenUp';
import { holderOf } from './holderOf';
import { isSame } from './isSame';

/** The last four digits of the social security number, which aren't on any ID card. */
export const lastFourOf = ({ memberNumber }: DemoMember) =>
  `${(Number(memberNumber.slice(2)) * 7919) % 10_000}`.padStart(4, '0');

/** Whether somebody has an invitation that hasn't expired. */
export const isInvited = (member: DemoMember) => invitationsIn(memoryOf(member)).length > 0;

/** Only finds one number of each person. With several, there would be more attempts at their birthday. */
const withNumber = (number = '') =>
  members.find(({ memberNumber, plans }) => plans.length > 0 && isSame(memberNumber, number));
/** Also finds addresses that were changed in the last week, because a stranger may have changed them. */
const withEmail = (email = '') =>
  members.find(member =>
    [emailOf(member), ...givenUp<string>(member, 'email')].some(known => isSameEmail(known, email)),
  );

type Request = IdentificationRequest;
type Fact = (member: DemoMember, said: Request) => boolean;

const FACTS = {
  name: (member, { firstName, lastName }) =>
    isSame(member.firstName, firstName) && isSame('Sample', lastName),
  birthday: ({ birthDate }, { dob }) => isSame(birthDate, dob),
  // Members with an account are only told that they have one. Otherwise, trying ZIP codes would show where they live.
  zip: (member, { zip }) => userIdOf(member) !== undefined || isSame(homeOf(member).zipCode, zip),
  lastFour: (member, { lastFourSSN }) => isSame(lastFourOf(member), lastFourSSN),
} satisfies Record<string, Fact>;

interface Way {
  /** What somebody enters to say who they are, and the member whom the plan finds by it. */
  claims: (said: Request) => [claim: string | undefined, member: DemoMember | undefined];
  /** What else has to be right. */
  facts: readonly Fact[];
}

const { name, birthday, zip, lastFour } = FACTS;

const WAYS: Readonly<Record<string, Way>> = {
  'member register': {
    claims: ({ memberNumber }) => [memberNumber, withNumber(memberNumber)],
    // Any ZIP code will do. Otherwise, whoever has found an ID card could try out where its member lives.
    facts: [name, birthday],
  },
  'delegate register': {
    claims: said => [
      `${said.firstName} ${said.lastName} ${said.dob}`,
      members.find(member => member.role.includes('DEL') && name(member, said) && birthday(member, said)),
    ],
    facts: [zip, lastFour],
  },
  'member password': { claims: ({ userId }) => [userId, memberOf(userId ?? '')], facts: [birthday] },
  'member userid': {
    claims: ({ memberNumber }) => [memberNumber, withNumber(memberNumber)],
    facts: [birthday],
  },
  'delegate userid': {
    claims: ({ email }) => [email, withEmail(email)],
    facts: [birthday, lastFour],
  },
};

/** The member, or for how many minutes this is locked. Wrong answers look the same, whether somebody exists or not. */
export function identify(said: Request): { member?: DemoMember; minutes?: number } {
  const way = WAYS[`${said.role} ${said.context}`];
  if (!way) throw refuse(400, 'There is no such way');
  const [claim, member] = way.claims(said);
  const facts = said.lastFourSSN ? [...way.facts, lastFour] : way.facts;
  const isKnown = member !== undefined && facts.every(fact => fact(member, said));
  // Digits are counted apart, because whoever knows the birthday could otherwise reset their count.
  const what = said.lastFourSSN ? 'last digits' : 'details';
  const minutes = countTry({ memberNumber: `${what} of ${member?.memberNumber ?? claim}` }, isKnown);
  if (minutes) return { minutes };
  return isKnown ? { member } : {};
}

/** The person who was invited with this welcome ID. */
export const invitedWith = (welcomeId = '') =>
  members.find(member => !userIdOf(member) && isSame(welcomeIdOf(member), welcomeId));

/** Whether the member whom a caregiver describes has invited them. */
export function hasInvited(
  caregiver: DemoMember,
  { memberId, memberFname: firstName, memberLname: lastName }: Record<string, string | undefined>,
) {
  const inviting = holderOf(memberId);
  return (
    inviting !== undefined &&
    name(inviting, { firstName, lastName } as Request) &&
    invitationsIn(memoryOf(caregiver)).some(
      ({ partyId }) => partyId === inviting.memberNumber.replace('KX', 'P'),
    )
  );
}
