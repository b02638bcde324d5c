/*
 * Removes a person from the member's family and friends, or withdraws an invitation that is still
 * open. The hook gathers the texts, the member's first name and the plan's identifiers, and
 * returns a function that only opens a confirmation. The button that confirms runs `send`, which
 * hands the request, a test for success and the words for each end to `useTeamChange`.
 */
import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { useTeamChange } from '@/care/useTeamChange';
import { showAlert } from '@/components/feedback/showAlert';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { isOpenInvitation } from './invitations';
import { useWhose } from './useSharing';

const { actions } = myCareTeam;

/** Asks for confirmation, then ends a person's access to the member's plan. For the page about this person. */
export function useRemoveFriend(
  friend: FriendsAndFamilyMember,
  onRemoved: (name: string, told: string) => void,
) {
  const store = useStore<object>();
  const { areYouSureRemove, remove, removed, removeFriend, removeInvitation, notAllowed, notRemoved } =
    useTexts('careTeam');
  const { cancel, changeNotKnown } = useTexts('general');
  const whose = useWhose();
  const memberName = useSelector(getMemberInfo)?.firstName;
  const { name } = getfriendsFamily(friend);
  const { change, mayLeave } = useTeamChange();
  /** They may already help by an earlier invitation, which stays. */
  const isInvitation = isOpenInvitation(friend);
  // Used twice, as the words for success and as the text passed to `onRemoved`, so both say the
  // same.
  const told = isInvitation ? removeInvitation : fill(removed, { name });

  const send = async () => {
    sendEvent('care team scenario', 'friends & family', 'deleting care team memeber: ');
    // Whatever the record lacks goes out as null, not undefined. The spread adds `partyId` and
    // `plan`.
    const request = {
      id: friend.id ?? null,
      relationship: friend.relationship ?? null,
      role: friend.role ?? null,
      delegateFirstName: friend.firstName ?? null,
      delegateLastName: friend.lastName ?? null,
      memberName: memberName ?? null,
      ...whose,
    };
    await change({
      request: actions.deleteCareTeamRequest(request),
      // Judges by a list of friends whether the person is gone. For id 7, a list with 3 and 7
      // gives false, while 3 and 9, or an empty list, give true. Without an id or a list the
      // result is undefined: it can't be told.
      isDone: ({ friendsAndFamily }) =>
        friend.id ? friendsAndFamily?.every(({ id }) => id !== friend.id) : undefined,
      words: {
        done: told,
        refused: fill(notAllowed, { name }),
        failed: fill(notRemoved, { name }),
        unknown: changeNotKnown,
      },
      tell() {
        // The list is requested again first, because `onRemoved` may take the member to a page
        // that shows it.
        store.dispatch(actions.friendsAndFamilyRequest(whose));
        mayLeave();
        onRemoved(name, told);
      },
    });
  };
  return () =>
    showAlert({
      title: fill(areYouSureRemove, { name }),
      message: isInvitation ? removeInvitation : removeFriend,
      buttons: [
        { title: cancel, cancels: true },
        { title: remove, onPress: () => void send() },
      ],
    });
}
