import { StyleSheet, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';

interface FiguresProps {
  /** Whether the price is still on its way. */
  state: 'loading' | 'failed' | 'refused' | 'shown';
  /** What the member pays, when somebody knows. */
  cost: number | null;
  /** What for, when it isn't a visit. */
  procedure?: string;
  rating: ReviewSummary | null;
}

/** The two figures that members compare: the price, and what other patients think. */
export function Figures({ state, cost, procedure, rating }: FiguresProps) {
  const texts = useTexts('providerSearch');
  const score = numberOf(rating?.reviewSummaryMetrics?.experienceAverageScore);
  const count = numberOf(rating?.reviewsCount) ?? 0;
  const what = procedure ? texts.forProcedure.replace('[procedure]', procedure) : texts.forOfficeVisit;
  const reviews = count === 1 ? texts.inOneReview : texts.inReviews.replace('[count]', String(count));
  return (
    <View style={styles.figures}>
      <Card style={styles.figure}>
        {cost === null ? (
          <>
            <AppText variant="smallBold">{state === 'loading' ? texts.costComing : texts.noPrice}</AppText>
            <AppText variant="note">{state === 'loading' ? what : texts.noPriceText}</AppText>
          </>
        ) : cost === 0 ? (
          <>
            <AppText variant="amount">{texts.youPayNothing}</AppText>
            <AppText variant="note">{what}</AppText>
          </>
        ) : (
          <>
            <AppText variant="note">{texts.youPayAbout}</AppText>
            <AppText variant="amountLarge">{formatMoney(cost)}</AppText>
            <AppText variant="note">{what}</AppText>
          </>
        )}
      </Card>
      <Card style={styles.figure}>
        {count > 0 && score !== null ? (
          <>
            <AppText variant="note">{texts.patientsGive}</AppText>
            <View style={styles.score}>
              <AppText variant="amountLarge">{score}</AppText>
              <Stars score={score} size={14} />
            </View>
            <AppText variant="note">{reviews}</AppText>
          </>
        ) : (
          <AppText variant="smallBold">{texts.noReviews}</AppText>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 10 },
  figure: { flex: 1, minHeight: 106 },
  score: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
