import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';
import type { TemplateProps } from '../Template';

/** One entry for each field of a record, in its order. */
export const getButtonTableList = (record?: Readonly<Record<string, string>> | null) =>
  Object.entries(record ?? {}).map(([title, value]) => ({ title, value }));

/** Titles and their values, to be read. */
export default function ButtonTable({ message }: TemplateProps<'buttonTable'>) {
  return (
    <View style={styles.table}>
      {message.templateTitle ? (
        <AppText variant="bodyBold" style={styles.title}>
          {message.templateTitle}
        </AppText>
      ) : null}
      {getButtonTableList(message.metaInfo).map(({ title, value }) => (
        <View key={title} style={styles.row}>
          <AppText variant="bodyBold">{`${title}: `}</AppText>
          <AppText style={styles.value}>{String(value ?? '')}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderQuadiary,
    paddingHorizontal: 15,
    paddingTop: 10,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  title: { paddingBottom: 10 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
  },
  value: { flexShrink: 1 },
});
