import BookOpen from 'lucide-react-native/icons/book-open';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/text/Icon';
import { Initials } from '@/components/text/Initials';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { colors } from '@/themes/colors';

/** People who can act for the member have another colour. */
const badgeOf = (access?: string) => ({
  icon: access === 'view' ? BookOpen : Pencil,
  backgroundColor: access === 'edit' ? '#0076DE' : '#00BDCC',
});

/**
 * The initials of a friend or relative, with a symbol for whether they can view or edit. The text next to it says the
 * same.
 */
export function FriendPicture({ friend }: { friend: FriendsAndFamilyMember }) {
  const { icon, backgroundColor } = badgeOf(friend.privacySettings);
  return (
    <Initials of={friend} size={40}>
      {friend.privacySettings ? (
        <View style={[styles.badge, { backgroundColor }]}>
          <Icon of={icon} size={10} color={colors.snow} />
        </View>
      ) : null}
    </Initials>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
});
