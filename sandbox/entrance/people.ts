import type { IdentificationRequest } from '../../src/services/registration/identification';
import { emailOf, homeOf } from '../account/books';
import { invitationsIn, knowsInviter, welcomeIdOf } from '../care/team/invitations';
import { memberOf, userIdOf } from '../members/accounts';
import { type DemoMember, members } from '../members/members';
import { memoryOf } from '../memory';
import { countTry, minutesLocked, type Person } from '../post/tries';
import { givenUp } from './givenUp';
import { isSame, tidy } from './isSame';

/** The last four digits of the social security number. No ID card tells them. */
export const lastFourOf = ({ memberNumber }: DemoMember) =>
  `${(Number(memberNumber.slice(2)) * 7919) % 10_000}`.padStart(4, '0');

/** An invitation that nobody has sent for a while has expired. */
export const isInvited = (member: DemoMember) => invitationsIn(memoryOf(member)).length > 0;

const withNumber = (number = '') =>
  members.find(({ memberNumber, plans }) => plans.length > 0 && isSame(memberNumber, number));
/** Also by one that they had until a few days ago: somebody else may have changed it. */
const withEmail = (email = '') =>
  members.find(member =>
    [emailOf(member), ...givenUp<string>(member, 'email')].some(known => isSame(known, email)),
  );

/** Those that somebody told of a member, whichever way they came. */
const lastDigitsOf = ({ memberNumber }: DemoMember): Person => ({
  memberNumber: `last digits of ${memberNumber}`,
  mostInMonth: 5,
});

/** While they are locked, right ones read like all others. */
const looksAtDigits = (member: DemoMember) => !minutesLocked(lastDigitsOf(member));

type Request = IdentificationRequest;
type Fact = (member: DemoMember, said: Request) => boolean;

const FACTS = {
  name: (member, { firstName, lastName }) =>
    isSame(member.firstName, firstName) && isSame('Sample', lastName),
  birthday: ({ birthDate }, { dob }) => isSame(birthDate, dob),
  // Who has an account only hears so: trying one ZIP code after the other would tell where they live now.
  zip: (member, { zip }) => userIdOf(member) !== undefined || isSame(homeOf(member).zipCode, zip),
  lastFour: (member, { lastFourSSN }) => !looksAtDigits(member) || isSame(lastFourOf(member), lastFourSSN),
} satisfies Record<string, Fact>;

interface Way {
  /** What somebody says who they are, and whom the plan knows by it. */
  claims: (said: Request) => [claim: string | undefined, member: DemoMember | undefined];
  /** What else has to be right. */
  facts: readonly Fact[];
}

const { name, birthday, zip, lastFour } = FACTS;

const WAYS: Readonly<Record<string, Way>> = {
  'member register': {
    claims: ({ memberNumber }) => [memberNumber, withNumber(memberNumber)],
    facts: [name, birthday, zip],
  },
  'delegate register': {
    claims: said => [
      `${said.firstName} ${said.lastName} ${said.dob}`,
      members.find(member => member.role.includes('DEL') && name(member, said) && birthday(member, said)),
    ],
    // Right digits bring a code to an address of one's own.
    facts: [zip, lastFour, looksAtDigits],
  },
  'member password': { claims: ({ userId }) => [userId, memberOf(userId ?? '')], facts: [birthday] },
  'member userid': {
    claims: ({ memberNumber }) => [memberNumber, withNumber(memberNumber)],
    facts: [birthday],
  },
  'delegate userid': {
    claims: ({ email }) => [email, withEmail(email)],
    // Others still have to prove who they are. Here the digits alone do.
    facts: [birthday, lastFour, looksAtDigits],
  },
};

/** Whether somebody who was identified knows the last four digits. */
export const knowsLastFour = (member: DemoMember, { lastFourSSN }: Request) =>
  Boolean(lastFourSSN) && looksAtDigits(member);

/** Who this is, or for how many minutes nobody may say so. Wrong guesses read alike, whoever exists. */
export function identify(said: Request, network: Person): { member?: DemoMember; minutes?: number } {
  const way = WAYS[`${said.role} ${said.context}`];
  const [claim = '', member] = way?.claims(said) ?? [];
  // Each way and each claim has a lock of its own, or it would tell whom the plan knows by which words.
  const claimed = { memberNumber: `${said.role} ${said.context} ${tidy(`${claim}`)}` };
  const minutesLeft = () => Math.max(minutesLocked(claimed), minutesLocked(network));
  // Whoever says more than they have to must be right about it: it lets them do more.
  const facts = said.lastFourSSN ? [...(way?.facts ?? []), lastFour] : way?.facts;
  const isKnown = member && facts?.every(fact => fact(member, said));
  if (!isKnown && !minutesLeft()) {
    for (const one of [claimed, network]) countTry(one, false);
    if (member && said.lastFourSSN && !lastFour(member, said)) countTry(lastDigitsOf(member), false);
  }
  const minutes = minutesLeft();
  if (minutes) return { minutes };
  return isKnown ? { member } : {};
}

/** Whoever was invited with this. */
export const invitedWith = (welcomeId = '') =>
  members.find(member => !userIdOf(member) && isSame(welcomeIdOf(member), welcomeId));

/** Whether this member, as the caregiver describes them, has invited the caregiver. */
export function hasInvited(
  caregiver: DemoMember,
  said: { memberId?: string; memberFname?: string; memberLname?: string },
) {
  const inviting = withNumber(said.memberId);
  const isRight =
    inviting !== undefined &&
    name(inviting, { firstName: said.memberFname, lastName: said.memberLname } as Request) &&
    invitationsIn(memoryOf(caregiver)).some(
      ({ partyId }) => partyId === inviting.memberNumber.replace('KX', 'P'),
    );
  return knowsInviter(caregiver, isRight);
}
