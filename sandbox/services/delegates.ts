import { delegateOperations } from '../../src/services/member/delegates';
import type { Delegation } from '../../src/services/member/session';
import { answer, type Call } from '../answering';
import { acceptInvitation, hasAsked } from '../care/team/invitations';
import { countTry, minutesLocked } from '../post/tries';

type Links = Record<string, Partial<Delegation>>;

/** What has become of this member's invitations. */
export const linksOf = ({ memory }: Pick<Call, 'memory'>) => memory.get('links', (): Links => ({}));

answer(delegateOperations, {
  linkMemberToDelegate: call => {
    const { invitingMemberPartyId = '', invitingMemberNumber } = call.request;
    // The number stands on an ID card, which anybody may find. An invitation that went astray isn't opened by trying.
    const guesses = { memberNumber: `numbers told by ${call.member.memberNumber}`, most: 20 };
    const isRight =
      !minutesLocked(guesses) &&
      invitingMemberNumber.toUpperCase() === invitingMemberPartyId.replace('P', 'KX') &&
      hasAsked(invitingMemberPartyId, call.member);
    if (!isRight) {
      countTry(guesses, false);
      return {
        responseCode: '507',
        responseDescription: 'This number does not belong to the person who invited you. Please check it.',
      };
    }
    // Access to people without a plan here never reaches every service.
    if (!acceptInvitation(call.member, invitingMemberPartyId))
      linksOf(call)[invitingMemberPartyId] = { pendingInvitation: false, relationshipSyncFlag: '0' };
    return { responseCode: '000' };
  },
});
