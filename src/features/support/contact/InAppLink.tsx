import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { colors } from '@/themes/colors';

/** A link to help inside the app, below the phone numbers. */
export const InAppLink = (
  link: Pick<Parameters<typeof LinkRow>[0], 'icon' | 'title' | 'note' | 'onPress'>,
) => (
  <View style={styles.row}>
    <LinkRow {...link} />
  </View>
);

const styles = StyleSheet.create({
  row: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
});
