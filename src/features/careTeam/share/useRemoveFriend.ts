import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily } from '@/care/careTeam';
import { type CareTeam, endOfChange } from '@/care/endOfChange';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { useWhose } from './useSharing';

const { actions } = myCareTeam;

/** Ends what somebody may do with the member's plan, after a question. For a page about this one person. */
export function useRemoveFriend(friend: FriendsAndFamilyMember, onRemoved: (name: string) => void) {
  const store = useStore<object>();
  const { areYouSureRemove, remove, removeFriend, notAllowed, notRemoved } = useTexts('careTeam');
  const { cancel, changeNotKnown } = useTexts('general');
  const words = { refused: notAllowed, failed: notRemoved, unknown: changeNotKnown };
  const whose = useWhose();
  const memberName = useSelector(getMemberInfo)?.firstName;
  const { name } = getfriendsFamily(friend);

  const send = async () => {
    sendEvent('care team scenario', 'friends & family', 'deleting care team memeber: ');
    const request = {
      id: friend.id ?? null,
      relationship: friend.relationship ?? null,
      role: friend.role ?? null,
      delegateFirstName: friend.firstName ?? null,
      delegateLastName: friend.lastName ?? null,
      memberName: memberName ?? null,
      ...whose,
    };
    const outcome = await ask(store, actions.deleteCareTeamRequest(request));
    const isGone = ({ friendsAndFamily }: CareTeam) => friendsAndFamily?.every(({ id }) => id !== friend.id);
    const end = await endOfChange(store, outcome, isGone);
    if (end === 'void') return;
    if (end !== 'done') return showAlert({ message: fill(words[end], { name }) });
    store.dispatch(actions.friendsAndFamilyRequest(whose));
    onRemoved(name);
  };
  return () =>
    showAlert({
      title: fill(areYouSureRemove, { name }),
      message: removeFriend,
      buttons: [
        { title: cancel, cancels: true },
        { title: remove, onPress: () => void send() },
      ],
    });
}
