import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';

const highest = 99;

/** The number of new items behind a tile. */
export function CountMark({ count = 0 }: { count?: number }) {
  if (!count) return null;
  return (
    <View style={styles.mark}>
      <AppText variant="tab" color={colors.snow} style={styles.count}>
        {count > highest ? `${highest}+` : count}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: 5,
    right: 5,
    minWidth: 22,
    alignItems: 'center',
    paddingHorizontal: 5,
    paddingVertical: 3,
    borderRadius: 15,
    backgroundColor: colors.systemNegativeDark,
  },
  count: { fontVariant: ['tabular-nums'] },
});
