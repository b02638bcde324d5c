import { StyleSheet, View } from 'react-native';
import { getfriendsFamily } from '@/care/careTeam';
import { AppButton } from '@/components/buttons/AppButton';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { FriendsAndFamilyMember } from '@/services/member/careTeam';

interface FriendRowProps {
  friend: FriendsAndFamilyMember;
  /** Each left out for who may not do it. */
  onRemove?: () => void;
  onChange?: () => void;
  onInviteAgain?: () => Promise<void>;
}

export const isOpenInvitation = ({ status, inviteExpired }: FriendsAndFamilyMember) =>
  inviteExpired === true || status === 'Pending' || status === 'Expired';

/** Somebody who sees the member's plan, or was asked to. */
export function FriendRow({ friend, onRemove, onChange, onInviteAgain }: FriendRowProps) {
  const texts = useTexts('careTeam');
  const { name, phone, relation } = getfriendsFamily(friend);
  const { relationship, privacySettings, daysRemaining, inviteExpired, status } = friend;
  const relations: Readonly<Record<string, string>> = texts.relations;
  const isExpired = inviteExpired || status === 'Expired';
  const invited = isExpired ? texts.expired : texts.pending.replace('[days]', String(daysRemaining ?? ''));
  return (
    <View style={styles.row}>
      <AppText variant="bodyBold">{name}</AppText>
      {relationship ? (
        <AppText variant="note">{relations[relationship.toLowerCase()] ?? relation}</AppText>
      ) : null}
      <AppText variant="note">{privacySettings === 'edit' ? texts.mayEdit : texts.mayView}</AppText>
      {isOpenInvitation(friend) ? (
        <AppText variant="smallBold">{daysRemaining || isExpired ? invited : texts.invited}</AppText>
      ) : null}
      <ReachPlace name={name} telephoneNumber={phone}>
        {onInviteAgain ? (
          <AppButton
            kind="smallLink"
            title={texts.reinvite}
            label={`${texts.reinvite}, ${name}`}
            onPress={onInviteAgain}
          />
        ) : null}
        {onChange ? (
          <AppButton
            kind="smallLink"
            title={texts.change}
            label={`${texts.change}, ${name}`}
            onPress={onChange}
          />
        ) : null}
        {onRemove ? (
          <AppButton
            kind="smallLink"
            title={texts.remove}
            label={`${texts.remove} ${name}`}
            onPress={onRemove}
          />
        ) : null}
      </ReachPlace>
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingTop: 12, paddingBottom: 4, gap: 2 } });
