/*
 * Lets the member change or remove a person who is on the care team. What the person had when the
 * page opened is kept as a baseline, and the form, the access and the emergency contact are edited
 * beside it. Differences from that baseline decide whether there is anything to save or reset.
 * Saving goes from the check of the fields to the terms and then to useSharing, and a success
 * closes the page with a message for the one before. Without an id the page counts as empty, and
 * without the right to edit delegates it is refused; neither has a save button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getEmergencyContactCount, getFamilyAndFriends, getfriendsFamily, mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { showAlert } from '@/components/feedback/showAlert';
import { CheckBox } from '@/components/form/CheckBox';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { SendingBar } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { type Access, AccessChoice } from './AccessChoice';
import { AccessLine } from './AccessLine';
import { FriendHead } from './FriendHead';
import { countEmergencyContact, countRelation } from './friendEvents';
import { isOpenInvitation } from './invitations';
import { PersonFields } from './PersonFields';
import { personOf } from './person';
import { useFriendPanels } from './useFriendPanels';
import { NAMES, RELATIONS } from './useInvitationChecks';
import { useRemoveFriend } from './useRemoveFriend';
import { useShareTerms } from './useShareTerms';
import { useSharing } from './useSharing';

/** How many emergency contacts a member can have. */
const MOST_EMERGENCY_CONTACTS = 2;

/** The details of a relative or friend, with their access and whether they are an emergency contact. */
export default function FamilyFriendDetail({ data = {} }: { data?: FriendsAndFamilyMember }) {
  const texts = useTexts('careTeam');
  const { pop } = useModule();
  // AccessChoice leaves this person out by id when it counts editors. If two people can edit and
  // this is one of them, it counts one, so they can be switched to viewing and back.
  const friends = useSelector(getFamilyAndFriends);
  // The return value isn't used, because the selector below reads the number of contacts from the
  // store.
  useAnswer(myCareTeam, myCareTeam.calls.getEmergencyContacts, {});
  const contactCount = useSelector(getEmergencyContactCount);
  const mayChange = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  // Computed once, so the baseline stays the same if the page renders again with other data.
  // Missing access becomes null, which keeps the save button disabled until the member chooses.
  // Only 'Y' counts as an emergency contact; a missing value means no.
  const [before] = useState(() => ({
    person: personOf(RELATIONS, data),
    access: data.privacySettings ?? null,
    isEmergencyContact: data.emergencyContact === 'Y',
  }));
  // A section that is closed mustn't change what the member doesn't see.
  const form = useForm(before.person, [], { unkept: 'somebody else may have begun to change it' });
  const checks = usePersonChecks<typeof before.person>(NAMES);
  // Not kept like the form: by the time the member comes back, they may have taken this right away elsewhere.
  const [access, setAccess] = useKeptState<Access | null>('access', before.access);
  const [isEmergencyContact, setEmergencyContact] = useKeptState(
    'emergency contact',
    before.isEmergencyContact,
  );
  const panel = useFriendPanels();
  // Taken from the record and not from the form, so messages about the person don't follow unsaved
  // edits.
  const { name } = getfriendsFamily(data);
  const isCallChanged = isEmergencyContact !== before.isEmergencyContact;
  // Compares with the baseline instead of noting that something was touched: going from view to
  // edit and back leaves nothing to save. The form's values are compared as text, since two
  // objects with equal fields would still differ by reference.
  const isWritten =
    access !== before.access ||
    isCallChanged ||
    JSON.stringify(form.values) !== JSON.stringify(before.person);

  const sharing = useSharing({
    friend: data,
    name,
    isWritten,
    // Reading `sharing` inside its own options works because this runs after the hook has
    // returned; reading it directly in the options would throw.
    succeeded: () => pop({ told: { text: sharing.words.sent } }),
  });
  // Edits that haven't been saved lose their meaning once the person is removed, so leaving is
  // allowed before the page closes. The message goes along to the previous page, as it does after
  // saving.
  const remove = useRemoveFriend(data, (_name, text) => {
    sharing.mayLeave();
    pop({ told: { text } });
  });
  const changeEmergencyContact = (isContact: boolean) => {
    countEmergencyContact();
    // Somebody who was a contact when the page opened already has a place. With two contacts, one
    // of them this person, clearing the box and ticking it again is allowed, while ticking it for
    // a third person shows the message and leaves the box as it was.
    const isOneMore = isContact && !before.isEmergencyContact;
    if (isOneMore && contactCount >= MOST_EMERGENCY_CONTACTS) showAlert({ message: texts.contactError });
    else setEmergencyContact(isContact);
  };
  // All three parts have to go back together: if one were left out, isWritten would stay true and
  // the page would still offer to save.
  const reset = () => {
    form.change(before.person);
    setAccess(before.access);
    setEmergencyContact(before.isEmergencyContact);
  };
  const { shareOnTerms, terms } = useShareTerms(() => {
    // The emergency contact is sent only if it was changed. Spreading undefined adds no field, so
    // otherwise the request doesn't mention it.
    const call = isCallChanged ? { emergencyContact: isEmergencyContact } : undefined;
    // Access is required in what is sent. The check also narrows the type, as the state can be
    // null.
    if (access) void sharing.send({ ...form.values, ...call, privacySetting: access });
  });
  const review = () => {
    sendEvent('care team scenario', 'friends/family detail', 'updates');
    // Errors stop here, before the terms come up. The section is toggled only when closed, because
    // toggling an open one would hide the very errors that it should show.
    const isRight = form.check(checks, { every: true });
    // Opens the section, so that the errors in it are visible.
    if (!isRight && !panel('person').isOpen) panel('person').onToggle();
    if (isRight) shareOnTerms();
  };
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottom={
          mayChange && data.id ? (
            <SendingBar
              {...sharing}
              title={texts.save}
              disabled={!isWritten || !access}
              onPress={review}
              onFindOut={sharing.findOut}
            />
          ) : undefined
        }
      >
        {data.id ? <FriendHead friend={data} /> : null}
        <PageState state={data.id ? (mayChange ? 'shown' : 'refused') : 'empty'} message={texts.noFriends}>
          <Inert isInert={sharing.isResting} style={styles.form}>
            <RowCard>
              <CollapsiblePanel title={texts.personSection} {...panel('person')}>
                <PersonFields form={form} relations={RELATIONS} onRelation={countRelation} isInvited />
              </CollapsiblePanel>
              <CollapsiblePanel
                title={texts.access}
                summary={
                  panel('access').isOpen ? null : (
                    <AccessLine
                      access={access}
                      until={data.expirationDate}
                      isInvited={isOpenInvitation(data)}
                    />
                  )
                }
                {...panel('access')}
              >
                <AccessChoice id={data.id} selected={access} onSelect={setAccess} friends={friends} />
              </CollapsiblePanel>
            </RowCard>
            <CheckBox isChecked={isEmergencyContact} onChange={changeEmergencyContact}>
              {texts.emergencyContact}
            </CheckBox>
            {isWritten ? <AppButton kind="link" title={texts.reset} onPress={reset} /> : null}
            <AppButton kind="link" title={texts.removeFromTeam} onPress={remove} />
          </Inert>
        </PageState>
      </Screen>
      {terms}
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 15 } });
