import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { RecycledItem } from '@/components/lists/RecycledItem';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useKeptOffset } from '@/navigation/useKeptOffset';
import { colors } from '@/themes/colors';
import type { Benefit } from '../../records';
import { getBenefitList } from '../../selectors';
import { useTellCategory } from '../../useTellCategory';
import { BenefitRow } from './BenefitRow';
import { CategoryHead } from './CategoryHead';
import { PlanCosts, type usePlanCosts } from './PlanCosts';
import { PlanLinks } from './PlanLinks';

const PICKER = {
  capability: 'COVERAGE',
  subCapability: 'COVERAGE_BREAKDOWN',
  subSubCapability: 'OVERVIEW_DROPDOWN',
};

interface CategoryPageProps {
  /** The key of the selected category. If empty, the first one is shown. */
  chosen: string;
  onChoose: (key: string) => void;
  costs: ReturnType<typeof usePlanCosts>;
}

/** Shows one category at a time, because some have well over a hundred benefits. */
export function CategoryPage({ chosen, onChoose, costs }: CategoryPageProps) {
  const texts = useTexts('benefits');
  const categories = useSelector(getBenefitList);
  const trackPress = useTrackPress();
  const tellCategory = useTellCategory();
  const place = useKeptOffset<Benefit>();
  const category =
    categories.find(({ key }) => [chosen, `benefits.${chosen}`].includes(key)) ?? categories[0];
  if (!category) return null;
  const named = category.childBenefit.filter(({ label }) => label);

  const head = (
    <View style={styles.head}>
      <PlanCosts {...costs} />
      <DropDownButton
        title={texts.selectTitle}
        entries={categories.map(({ key, label }) => ({ label, value: key }))}
        selected={category.key}
        onSelect={({ value }) => {
          trackPress(PICKER, '', { medc_platform: 'medicare' });
          tellCategory(value);
          onChoose(value);
        }}
      />
      <CategoryHead category={category} />
    </View>
  );
  return (
    <FlashList
      {...place}
      CellRendererComponent={RecycledCell}
      data={named}
      keyExtractor={({ key }, place) => `${key} ${place}`}
      renderItem={({ item }) => (
        <RecycledItem>
          <View style={styles.row}>
            <BenefitRow benefit={item} person={costs.chosen} />
          </View>
        </RecycledItem>
      )}
      ListHeaderComponent={
        <>
          {head}
          {named.length ? <View style={styles.line} /> : null}
        </>
      }
      ListFooterComponent={<PlanLinks category={category} />}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 15, paddingBottom: 15 },
  line: { height: 1, backgroundColor: colors.borderPrimary },
  row: {
    paddingHorizontal: 15,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
});
