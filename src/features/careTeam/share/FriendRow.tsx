/*
 * Draws one person in the list as a panel. The summary holds the relationship, the access, the
 * state of an invitation and the result of the last change; the contact details and actions are
 * the panel's content. The record decides which of these appear, and the caller decides what can
 * be done by passing actions and onInviteAgain.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getfriendsFamily, isExpired } from '@/care/careTeam';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { useRoomFor } from '@/components/text/useRoomFor';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { useTexts } from '@/member/texts';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { AccessLine } from './AccessLine';
import { FriendPicture } from './FriendPicture';
import { countFriendCall } from './friendEvents';
import { invitationState, isOpenInvitation } from './invitations';

/**
 * The title is also the React key, so two actions of one row can't share a title.
 */
type Action = Pick<AppButtonProps, 'title' | 'onPress'>;

interface FriendRowProps {
  friend: FriendsAndFamilyMember;
  /** The available actions. Those that the signed-in person may not use are undefined. */
  actions: readonly (Action | undefined)[];
  /** For invitations without an answer. */
  onInviteAgain?: () => Promise<void>;
  /** The result of the last change to this person. */
  notice?: ReactNode;
}

/** A person who can see the member's plan, or has been invited to. */
export function FriendRow({ friend, actions, onInviteAgain, notice }: FriendRowProps) {
  const texts = useTexts('careTeam');
  const room = useRoomFor(170);
  const { name, phone, email, relation } = getfriendsFamily(friend);
  const relations: Readonly<Record<string, string>> = texts.relations;
  // The texts are keyed in lower case: 'Spouse' is looked up as 'spouse'. A relationship without a
  // text is shown as it was stored, and an empty one gives an empty name, which leaves out the
  // line.
  const relationName = relations[relation.toLowerCase()] ?? relation;
  // Without a state there is no link to invite again either, even if onInviteAgain is given,
  // because the link sits beside the mark.
  const state = invitationState(friend, texts);
  // An expired person gets no access line. Labels of the links include the name, since a screen
  // reader would otherwise read the same words in each row. A phone number that can't be formatted
  // is shown as stored, and filtering out blanks avoids a separator with nothing beside it: with
  // just an email, the line is the email alone.
  return (
    <CollapsiblePanel
      title={name}
      picture={<FriendPicture friend={friend} />}
      summary={
        <View style={styles.summary}>
          {relationName ? <AppText variant="note">{relationName}</AppText> : null}
          {isExpired(friend) ? null : (
            <AccessLine
              access={friend.privacySettings}
              until={friend.expirationDate}
              isInvited={isOpenInvitation(friend)}
            />
          )}
          {state ? (
            <View style={styles.invitation}>
              <View style={room}>
                <StateMark is="waiting">{state}</StateMark>
              </View>
              {onInviteAgain ? (
                <AppButton
                  kind="smallLink"
                  title={texts.reinvite}
                  label={`${texts.reinvite}, ${name}`}
                  onPress={onInviteAgain}
                  style={styles.again}
                />
              ) : null}
            </View>
          ) : null}
          {notice}
        </View>
      }
    >
      {email || phone ? (
        <AppText variant="small">
          {[formatPhoneNumber(phone) ?? phone, email].filter(Boolean).join(' · ')}
        </AppText>
      ) : null}
      <ReachPlace name={name} telephoneNumber={phone} onCall={countFriendCall}>
        {actions.map(action =>
          action ? (
            <AppButton key={action.title} kind="smallLink" label={`${action.title}, ${name}`} {...action} />
          ) : null,
        )}
      </ReachPlace>
    </CollapsiblePanel>
  );
}

/**
 * The picture is 40 wide, so a margin of 50 leaves 10 beside it. The negative margin lets the link
 * reach past its line without making the row taller.
 */
const styles = StyleSheet.create({
  // Aligned with the name.
  summary: { marginLeft: 50, gap: 2 },
  invitation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  again: { marginVertical: -8 },
});
