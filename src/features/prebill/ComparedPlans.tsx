import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ComparedSection } from '@/services/older/prebill';

type Category = NonNullable<ComparedSection['categories']>[number];

interface RowProps {
  name?: string;
  /** The row has subcategories, whose values replace its own. */
  isGroup?: boolean;
  values?: Category['grouping'];
}

/** The values of both plans, with this year's on the left. */
function Row({ name, isGroup, values }: RowProps) {
  const { currentPlan, newPlan, noValue } = useTexts('prebill');
  const [now, then] = [values?.[0]?.value || noValue, values?.[1]?.value || noValue];
  return (
    <View
      role="row"
      accessible
      aria-label={isGroup ? name : `${name}. ${currentPlan}: ${now}. ${newPlan}: ${then}`}
    >
      <View role="rowheader">
        <AppText variant={isGroup ? 'bodyBold' : 'note'}>{name}</AppText>
      </View>
      {values?.length && !isGroup ? (
        <View style={styles.values}>
          <View role="cell" style={styles.cell}>
            <AppText>{now}</AppText>
          </View>
          <View role="cell" style={styles.cell}>
            <AppText variant="bodyBold">{then}</AppText>
          </View>
        </View>
      ) : null}
    </View>
  );
}

/** Compares one section of both plans. */
export function ComparedPlans({ section: { text, categories = [] } }: { section: ComparedSection }) {
  const { currentPlan, newPlan } = useTexts('prebill');
  return (
    <View role="table" aria-label={text} style={styles.table}>
      <View role="row" style={styles.values}>
        {/* An empty header above the names, which have a line of their own. */}
        <View role="columnheader" style={styles.overNames} />
        {[currentPlan, newPlan].map(plan => (
          <View key={plan} role="columnheader" style={styles.cell}>
            <AppText variant="smallBold">{plan}</AppText>
          </View>
        ))}
      </View>
      {categories.flatMap(({ text: name, grouping, subCategories = [] }) => [
        <Row key={name} name={name} isGroup={subCategories.length > 0} values={grouping} />,
        ...subCategories.map(part => (
          <Row key={`${name} ${part.text}`} name={part.text} values={part.grouping} />
        )),
      ])}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 10 },
  values: { flexDirection: 'row', columnGap: 10 },
  cell: { flex: 1 },
  overNames: { position: 'absolute' },
});
