import { delegateOperations } from '../../src/services/member/delegates';
import type { Delegation } from '../../src/services/member/session';
import { answer, type Call } from '../answering';
import { acceptInvitation, hasAsked, isTheirNumber, knowsInviter } from '../care/team/invitations';

type Links = Record<string, Partial<Delegation>>;

/** The result of this member's invitations. */
export const linksOf = ({ memory }: Pick<Call, 'memory'>) => memory.get('links', (): Links => ({}));

answer(delegateOperations, {
  linkMemberToDelegate: call => {
    const { invitingMemberPartyId = '', invitingMemberNumber } = call.request;
    // Knowing the number isn't enough, because it is on an ID card, which anybody may find.
    const isRight =
      isTheirNumber(invitingMemberPartyId, invitingMemberNumber) &&
      hasAsked(invitingMemberPartyId, call.member);
    if (!knowsInviter(call.member, isRight))
      return {
        responseCode: '507',
        responseDescription: 'This number does not belong to the person who invited you. Please check it.',
      };
    // If the person who invited them doesn't have a plan here, not all services learn about the access.
    if (!acceptInvitation(call.member, invitingMemberPartyId))
      linksOf(call)[invitingMemberPartyId] = { pendingInvitation: false, relationshipSyncFlag: '0' };
    return { responseCode: '000' };
  },
});
