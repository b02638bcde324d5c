import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';

/** A read-only summary with a border. */
export const MiniTable = ({ title, children }: PropsWithChildren<{ title?: string | null }>) => (
  <View style={styles.table}>
    {title ? <AppText variant="bodyBold">{title}</AppText> : null}
    {children}
  </View>
);

/** Lines that belong together, with a thin line above. */
export const MiniTableBlock = ({ children }: PropsWithChildren) => (
  <View style={styles.block}>{children}</View>
);

/** A title and its value, or only the title if there is no value. */
export const MiniTableLine = ({ title, value }: { title: string; value: string }) => (
  <View accessible style={styles.line}>
    <AppText variant="bodyBold">{`${title}: `}</AppText>
    <AppText style={styles.value}>{value || ' '}</AppText>
  </View>
);

const styles = StyleSheet.create({
  table: {
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderQuadiary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  block: { gap: 4, paddingTop: 10, borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  value: { flexShrink: 1 },
});
