/*
 * Lists the emergency contacts from the account's answer and lets members remove them. A press on
 * a card's action first asks for confirmation, and only the confirming button calls remove, which
 * sends the request through useChange. That hook also supplies isSending, which disables the
 * actions of all cards during a removal, and the problem shown below the list.
 */
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { useChange } from '@/components/form/useChange';
import { fullName } from '@/format/people';
import { myAccount } from '@/member/account';
import { writeNumber } from '@/member/account/contacts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { EmergencyFriend } from '@/services/member/account';
import { fill } from '@/texts/fill';
import { ItemCard } from './ItemCard';
import { countAccountEvent } from './useDetailPage';

/** The people to call in an emergency. */
export function EmergencyContacts() {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  // Widened to plain text keys because the relationship comes from the data. "Spouse" is looked up
  // as "spouse", and a relationship without a text is shown as the plan wrote it.
  const relations: Readonly<Record<string, string>> = useTexts('careTeam').relations;
  const mayChange = !useSelector(mayOnlyLook);
  const { change, isSending, problem } = useChange();
  const { answer } = useAnswer(myAccount, myAccount.calls.getMyAccount, {}, { takesHeld: true });

  const remove = async (friend: EmergencyFriend) => {
    countAccountEvent('emergency contacts', 'user deleting emergency contacts');
    // The data spells it relatedPartyid and the request relatedPartyId. The blank default just
    // satisfies the types, because cards without an id get no remove action.
    const { relationship, relatedPartyid = '' } = friend;
    await change({
      request: myAccount.actions.changeDeleteEmergencyContactRequest({
        relationship,
        relatedPartyId: relatedPartyid,
      }),
      look: myAccount.actions.actionMyAccountRequest({}),
      // The removal counts as done when no contact in the store has this id any more. With p1 and
      // p2 in the list and p2 being removed, a list of p1 alone passes the test, while a list that
      // still has p2 doesn't.
      isDone: root =>
        !myAccount
          .read(root)
          .myAccountSuccess?.data?.emergencyContacts?.some(other => other.relatedPartyid === relatedPartyid),
    });
  };
  const question = (friend: EmergencyFriend) =>
    showAlert({
      title: fill(texts.endEmergencyContact, { name: fullName(friend) }),
      message: fill(texts.endEmergencyContactNote, { name: fullName(friend) }),
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.endEmergencyContactYes, onPress: () => remove(friend) },
      ],
    });
  // A contact without an id can still be seen, with the name as its key, but can't be removed,
  // since the request needs the id. Members who may only look get no action either.
  return (
    <>
      {(answer?.data?.emergencyContacts ?? []).map(friend => (
        <ItemCard
          key={friend.relatedPartyid ?? fullName(friend)}
          title={relations[friend.relationship?.toLowerCase() ?? ''] ?? friend.relationship ?? ''}
          lines={[fullName(friend), writeNumber(friend.phone?.[0]?.value)]}
          action={
            mayChange && friend.relatedPartyid
              ? { title: texts.removeEmergencyContact, disabled: isSending, onPress: () => question(friend) }
              : undefined
          }
        />
      ))}
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
    </>
  );
}
