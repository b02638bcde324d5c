import { useSelector, useStore } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { sendEvent } from '@/services/analytics';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { ask } from '@/slices/flowMiddleware';
import { isOpenInvitation } from './invitations';
import { useWhose } from './useSharing';

/** `unknown`: there was no answer, so the invitation may have been sent. */
type End = 'succeeded' | 'refused' | 'failed' | 'unknown';

const { actions } = myCareTeam;

/** Sends an open invitation again, if the signed-in person may do so. `onEnd` tells the member the result. */
export function useInviteAgain(onEnd: (friend: FriendsAndFamilyMember, end: End) => void) {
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
      onEnd(friend, outcome.ended !== 'succeeded' && outcome.isUnanswered ? 'unknown' : outcome.ended);
    };
  };
}
