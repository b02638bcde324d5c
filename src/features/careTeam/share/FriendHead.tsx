/*
 * Heads a person's page with their picture and name, a line that opens an email to them, and
 * ReachPlace for their phone number. Everything comes from the one record, read through
 * getfriendsFamily, so it shows stored details and not what is being typed in a form below.
 */
import Mail from 'lucide-react-native/icons/mail';
import { Linking, StyleSheet, View } from 'react-native';
import { getfriendsFamily } from '@/care/careTeam';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { colors } from '@/themes/colors';
import { FriendPicture } from './FriendPicture';
import { countFriendCall } from './friendEvents';

/** The name of the person that the page is about, with ways to contact them. */
export function FriendHead({ friend }: { friend: FriendsAndFamilyMember }) {
  const { name, email, phone } = getfriendsFamily(friend);
  // openURL rejects when nothing on the device can open the link, for example without a mail app.
  // The empty catch keeps that from becoming an unhandled rejection; the press then simply does
  // nothing.
  const write = () => void Linking.openURL(`mailto:${email}`).catch(() => {});
  return (
    <>
      <View style={styles.who}>
        <FriendPicture friend={friend} />
        <AppText variant="title" style={styles.name}>
          {name}
        </AppText>
      </View>
      {email ? (
        <View style={styles.mail}>
          <Icon of={Mail} size={20} color={colors.hyperlinkPrimary} />
          <AppText variant="smallBold" onPress={write} style={styles.address}>
            {email}
          </AppText>
        </View>
      ) : null}
      <ReachPlace name={name} telephoneNumber={phone} onCall={countFriendCall} />
    </>
  );
}

/**
 * The address may shrink below its natural width, so a long one wraps instead of running out of
 * the row. Its padding makes the line easier to press.
 */
const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  mail: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  address: { flexShrink: 1, minWidth: 0, paddingVertical: 12 },
});
