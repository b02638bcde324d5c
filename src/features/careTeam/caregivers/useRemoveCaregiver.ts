import { useSelector, useStore } from 'react-redux';
import { getfriendsFamily } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { myAccount } from '@/member/account';
import { canEdit } from '@/member/canEdit';
import { useTexts } from '@/member/texts';
import type { FriendsAndFamilyMember } from '@/services/member/careTeam';
import { ask } from '@/slices/flowMiddleware';
import { useWhose } from '../share/useSharing';

const { actions } = myCareTeam;

/** Ends what a caregiver may do, after a question. Nothing for who may not. */
export function useRemoveCaregiver(
  caregiver: FriendsAndFamilyMember | undefined,
  onRemoved: (name: string) => void,
) {
  const store = useStore<object>();
  const { areYouSureRemove, remove, removeFriend } = useTexts('careTeam');
  const { defaultErrorMessage } = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const whose = useWhose();
  const mayRemove = useSelector((root: object) =>
    canEdit(myAccount.read(root).accountConfigSuccess?.data?.rules?.delegate, 'removeCaregiver'),
  );
  if (!caregiver?.id || !mayRemove) return undefined;

  const { id, relationship = null, role = null } = caregiver;
  const { name } = getfriendsFamily(caregiver);
  const send = async () => {
    const outcome = await ask(store, actions.deleteCareTeamRequest({ id, relationship, role, ...whose }));
    if (outcome.ended === 'void') return;
    if (outcome.ended !== 'succeeded') return showAlert({ message: defaultErrorMessage });
    store.dispatch(actions.friendsAndFamilyRequest(whose));
    onRemoved(name);
  };
  return () =>
    showAlert({
      title: areYouSureRemove.replace('[name]', name),
      message: removeFriend,
      buttons: [
        { title: cancel, cancels: true },
        { title: remove, onPress: () => void send() },
      ],
    });
}
