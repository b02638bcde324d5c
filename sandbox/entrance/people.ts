import type { IdentificationRequest } from '../../src/services/registration/identification';
import { emailOf, homeOf, isSameEmail } from '../account/books';
import { refuse } from '../answering';
import { invitationsIn, knowsInviter, welcomeIdOf } from '../care/team/invitations';
import { memberOf, userIdOf } from '../members/accounts';
import { type DemoMember, members } from '../members/members';
import { memoryOf } from '../memory';
import { countTry, minutesLocked, type Person } from '../post/tries';
import { givenUp } from './givenUp';
import { holderOf } from './holderOf';
import { isSame, tidy } from './isSame';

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

/** Counts wrong digits for a member, however somebody identifies themselves. */
const lastDigitsOf = ({ memberNumber }: DemoMember): Person => ({
  memberNumber: `last digits of ${memberNumber}`,
  mostInMonth: 5,
});

/** While the digits are locked, right ones are treated like all others. */
const looksAtDigits = (member: DemoMember) => !minutesLocked(lastDigitsOf(member));

type Request = IdentificationRequest;
type Fact = (member: DemoMember, said: Request) => boolean;

const FACTS = {
  name: (member, { firstName, lastName }) =>
    isSame(member.firstName, firstName) && isSame('Sample', lastName),
  birthday: ({ birthDate }, { dob }) => isSame(birthDate, dob),
  // Members with an account are only told that they have one. Otherwise, trying ZIP codes would show where they live.
  zip: (member, { zip }) => userIdOf(member) !== undefined || isSame(homeOf(member).zipCode, zip),
  lastFour: (member, { lastFourSSN }) => !looksAtDigits(member) || isSame(lastFourOf(member), lastFourSSN),
} satisfies Record<string, Fact>;

interface Way {
  /** What somebody enters to say who they are, and the member whom the plan finds by it. */
  claims: (said: Request) => [claim: string | undefined, member: DemoMember | undefined];
  /** What else has to be right. */
  facts: readonly Fact[];
}

const { name, birthday, zip, lastFour } = FACTS;

/** Unlike `lastFour`, it is false while the digits are locked. Two looks at the lock could come before and after its end. */
export const knowsLastFour: Fact = (member, { lastFourSSN }) =>
  isSame(lastFourOf(member), lastFourSSN) && looksAtDigits(member);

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
    // Right digits lead to a code for a new account, so nobody gets further while they are locked.
    facts: [zip, knowsLastFour],
  },
  'member password': { claims: ({ userId }) => [userId, memberOf(userId ?? '')], facts: [birthday] },
  'member userid': {
    claims: ({ memberNumber }) => [memberNumber, withNumber(memberNumber)],
    facts: [birthday],
  },
  'delegate userid': {
    claims: ({ email }) => [email, withEmail(email)],
    // Here, right digits get the user ID without any further proof.
    facts: [birthday, knowsLastFour],
  },
};

/** The member, or for how many minutes this is locked. Wrong answers look the same, whether somebody exists or not. */
export function identify(said: Request, network: Person): { member?: DemoMember; minutes?: number } {
  const way = WAYS[`${said.role} ${said.context}`];
  if (!way) throw refuse(400, 'There is no such way');
  const [claim = '', member] = way.claims(said);
  // Each way, and each name or number, is locked separately. Otherwise, locks would show which of them belong together.
  const claimed = `${said.role} ${said.context} ${tidy(`${claim}`)}`;
  const counted: readonly Person[] = [
    network,
    // Each network only has a small share of all attempts, so that a stranger doesn't lock out the member at home.
    { memberNumber: `${claimed} from ${network.memberNumber}`, mostInMonth: 15 },
    { memberNumber: claimed, most: 450, mostInMonth: 450 },
  ];
  const minutesLeft = () => Math.max(...counted.map(minutesLocked));
  // If somebody also sends the digits, they must be right, because they allow more.
  const facts = said.lastFourSSN ? [...way.facts, lastFour] : way.facts;
  const isKnown = member && facts.every(fact => fact(member, said));
  if (!isKnown && !minutesLeft()) {
    for (const one of counted) countTry(one, false);
    if (member && said.lastFourSSN && !lastFour(member, said)) countTry(lastDigitsOf(member), false);
  }
  const minutes = minutesLeft();
  if (minutes) return { minutes };
  return isKnown ? { member } : {};
}

/** The person who was invited with this welcome ID. */
export const invitedWith = (welcomeId = '') =>
  members.find(member => !userIdOf(member) && isSame(welcomeIdOf(member), welcomeId));

/** Whether the member whom a caregiver describes has invited them. */
export function hasInvited(
  caregiver: DemoMember,
  said: { memberId?: string; memberFname?: string; memberLname?: string },
) {
  const inviting = holderOf(said.memberId);
  const isRight =
    inviting !== undefined &&
    name(inviting, { firstName: said.memberFname, lastName: said.memberLname } as Request) &&
    invitationsIn(memoryOf(caregiver)).some(
      ({ partyId }) => partyId === inviting.memberNumber.replace('KX', 'P'),
    );
  return knowsInviter(caregiver, isRight, 'before');
}
