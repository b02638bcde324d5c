/*
 * Lets an invited member gain access by entering the member number of the person who invited them.
 * An answer must pass the count of tries, then the check of number and invitation, and then
 * `acceptInvitation`, which can still find that somebody else was meant. Refusals are ordinary
 * answers with a code and a text in the member's language, not thrown errors. `linksOf` holds the
 * links that belong to this member's session memory.
 */
import { delegateOperations } from '../../src/services/member/delegates';
import type { Delegation } from '../../src/services/member/session';
import { answer, type Call } from '../answering';
import { acceptInvitation, hasAsked, inviterOf, isTheirNumber, nameOf } from '../care/team/invitations';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { countTry } from '../post/tries';
import { type Words, words } from '../words';

type Links = Record<string, Partial<Delegation>>;

/** The result of this member's invitations. */
export const linksOf = ({ memory }: Pick<Call, 'memory'>) => memory.get('links', (): Links => ({}));

const NOT_THEIRS = words(
  'This number does not belong to the person who invited you. Please check it.',
  'Este número no es de la persona que le invitó. Revíselo, por favor.',
);

const locked = (minutes: number) =>
  words(
    `That was wrong too many times. You can try again in ${minutes} minutes.`,
    `Hubo demasiados intentos. Podrá intentarlo de nuevo en ${minutes} minutos.`,
  );

/**
 * Names both people, so that the reader can see whose account is open and which first name a new
 * invitation needs.
 */
const forSomebodyElse = (inviting: DemoMember, meant: string, { firstName }: DemoMember) =>
  words(
    `${inviting.firstName} Sample invites ${meant}, but this is ${firstName}’s account. If you are the one invited, ask ${inviting.firstName} to invite you again as “${firstName}”.`,
    `${inviting.firstName} Sample invita a ${meant}, pero esta cuenta es de ${firstName}. Si la invitación es para usted, pida a ${inviting.firstName} que le invite otra vez como “${firstName}”.`,
  );

answer(delegateOperations, {
  linkMemberToDelegate: call => {
    const { invitingMemberPartyId = '', invitingMemberNumber } = call.request;
    // Knowing the number isn't enough, because it is on an ID card, which anybody may find.
    const isRight =
      isTheirNumber(invitingMemberPartyId, invitingMemberNumber) &&
      hasAsked(invitingMemberPartyId, call.member);
    const refused = (text: Words) => ({ responseCode: '507', responseDescription: text[languageOf(call)] });
    // Tries are counted under the number of the invited member, so naming another inviter doesn't
    // start a new count. Right answers are passed in too. This must come before the next check:
    // while minutes are returned, even a right answer is refused.
    const minutes = countTry({ memberNumber: `inviters told by ${call.member.memberNumber}` }, isRight);
    if (minutes) return refused(locked(minutes));
    // A wrong number and a missing invitation get the same text.
    if (!isRight) return refused(NOT_THEIRS);
    const inviting = inviterOf(invitingMemberPartyId);
    // Without a known inviter there is nothing to accept here, so `other` stays undefined and the
    // link is noted below.
    const other = inviting && acceptInvitation(call.member, inviting);
    if (other) return refused(forSomebodyElse(inviting, nameOf({ firstName: other.firstName }), call.member));
    // If the person who invited them doesn't have a plan here, not all services learn about the access.
    if (!inviting)
      linksOf(call)[invitingMemberPartyId] = { pendingInvitation: false, relationshipSyncFlag: '0' };
    return { responseCode: '000' };
  },
});
