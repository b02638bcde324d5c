import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ComparedSection } from '@/services/older/prebill';

type Category = NonNullable<ComparedSection['categories']>[number];
type Values = Category['grouping'];

/** What both plans say: this year's on the left. */
function ValueRow({ values }: { values: Values }) {
  const { currentPlan, newPlan, noValue } = useTexts('prebill');
  if (!values?.length) return null;
  const [now, then] = [values[0]?.value || noValue, values[1]?.value || noValue];
  return (
    <View accessible aria-label={`${currentPlan}: ${now}. ${newPlan}: ${then}`} style={styles.row}>
      <AppText style={styles.cell}>{now}</AppText>
      <AppText variant="bodyBold" style={styles.cell}>
        {then}
      </AppText>
    </View>
  );
}

/** Where a category has parts, their values stand for its own. */
export function ComparedCategory({ category: { text, grouping, subCategories } }: { category: Category }) {
  const parts = subCategories ?? [];
  return (
    <View style={styles.category}>
      <AppText variant={parts.length ? 'bodyBold' : 'note'}>{text}</AppText>
      {parts.length ? (
        parts.map(part => (
          <View key={part.text}>
            <AppText variant="note">{part.text}</AppText>
            <ValueRow values={part.grouping} />
          </View>
        ))
      ) : (
        <ValueRow values={grouping} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { gap: 6 },
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1 },
});
