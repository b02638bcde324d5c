import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { LimitBar } from '@/services/member/costs';
import { AccumulatorChart, type PriceGap } from './AccumulatorChart';

interface AccumsBreakdownProps {
  accumType: 'deductible' | 'outOfPocket';
  /** Undefined if the plan has no such limit. */
  bar: LimitBar | undefined;
  gap?: PriceGap;
}

/** Explains one yearly limit and how a cost counts toward it. */
export function AccumsBreakdown({ accumType, bar, gap }: AccumsBreakdownProps) {
  const texts = useTexts('providerSearch');
  const [title, meaning] = {
    deductible: [texts.deductibleDedSubHeader1, texts.deductBlurb1] as const,
    outOfPocket: [texts.outOfPocketSubHeader2, texts.oopBlurb2] as const,
  }[accumType];
  return (
    <View>
      <View style={styles.heading}>
        <AppText variant="bodyBold">{title}</AppText>
        <InfoTip title={title}>{meaning}</InfoTip>
      </View>
      {bar ? (
        <AccumulatorChart bar={bar} gap={gap} />
      ) : (
        <AppText variant="note">{texts.limitUnknown}</AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
});
