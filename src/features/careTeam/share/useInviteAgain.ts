import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily, mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { isOpenInvitation } from './invitations';
import { useWhose } from './useSharing';

const { actions } = myCareTeam;

/** Sends an invitation once more, for who may and where it is still open. `tell` gets how that went, in words. */
export function useInviteAgain(
  tell: (friend: FriendsAndFamilyMember, isSent: boolean, news: string) => void,
) {
  const { invitationSent, notAllowed, notSent } = useTexts('careTeam');
  const { changeNotKnown } = useTexts('general');
  const store = useStore<object>();
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const { partyId, plan } = useWhose();
  return (friend: FriendsAndFamilyMember) => {
    const { id } = friend;
    if (!mayInvite || !id || !isOpenInvitation(friend)) return undefined;
    return async () => {
      sendEvent('My care team scenario', 'invite button', 're-invite friends and family member');
      const request = actions.careTeamReSendInviteRequest({ id, plan, partyId: partyId ?? undefined });
      const outcome = await ask(store, request);
      if (outcome.ended === 'void') return;
      const words = { succeeded: invitationSent, refused: notAllowed, failed: notSent }[outcome.ended];
      const isUnknown = outcome.ended !== 'succeeded' && outcome.isUnanswered;
      const { name } = getfriendsFamily(friend);
      tell(friend, outcome.ended === 'succeeded', isUnknown ? changeNotKnown : fill(words, { name }));
    };
  };
}
