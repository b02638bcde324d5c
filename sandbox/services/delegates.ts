import { delegateOperations } from '../../src/services/member/delegates';
import type { Delegation } from '../../src/services/member/session';
import { answer, type Call } from '../answering';
import { acceptInvitation, hasAsked, knowsInviter } from '../care/team/invitations';

type Links = Record<string, Partial<Delegation>>;

/** What has become of this member's invitations. */
export const linksOf = ({ memory }: Pick<Call, 'memory'>) => memory.get('links', (): Links => ({}));

answer(delegateOperations, {
  linkMemberToDelegate: call => {
    const { invitingMemberPartyId = '', invitingMemberNumber } = call.request;
    // The number stands on an ID card, which anybody may find.
    const isRight =
      invitingMemberNumber.toUpperCase() === invitingMemberPartyId.replace('P', 'KX') &&
      hasAsked(invitingMemberPartyId, call.member);
    if (!knowsInviter(call.member, isRight))
      return {
        responseCode: '507',
        responseDescription: 'This number does not belong to the person who invited you. Please check it.',
      };
    // Access to people without a plan here never reaches every service.
    if (!acceptInvitation(call.member, invitingMemberPartyId))
      linksOf(call)[invitingMemberPartyId] = { pendingInvitation: false, relationshipSyncFlag: '0' };
    return { responseCode: '000' };
  },
});
