import Mail from 'lucide-react-native/icons/mail';
import { Linking, StyleSheet, View } from 'react-native';
import { getfriendsFamily } from '@/care/careTeam';
import { AppButton } from '@/components/buttons/AppButton';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import type { FriendsAndFamilyMember } from '@/services/member/careTeam';
import { FriendPicture } from './FriendPicture';
import { countFriendCall } from './friendEvents';

/** Who the page is about, and how to reach them. */
export function FriendHead({ friend }: { friend: FriendsAndFamilyMember }) {
  const { name, email, phone } = getfriendsFamily(friend);
  const write = () => void Linking.openURL(`mailto:${email}`).catch(() => {});
  return (
    <>
      <View style={styles.who}>
        <FriendPicture friend={friend} />
        <AppText variant="title" style={styles.name}>
          {name}
        </AppText>
      </View>
      <ReachPlace name={name} telephoneNumber={phone} onCall={countFriendCall}>
        {email ? <AppButton kind="smallLink" icon={Mail} title={email} onPress={write} /> : null}
      </ReachPlace>
    </>
  );
}

const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
