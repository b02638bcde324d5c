/*
 * Draws the average as a number and as stars, next to the count of reviews. It loads nothing
 * itself and accepts a missing summary.
 */
import { StyleSheet, View } from 'react-native';
import { averageOf } from '@/care/reviews/averageOf';
import { numberOf } from '@/care/selectors';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';

/** The average score, unrounded, with the number of reviews. */
export function ReviewScore({ summary }: { summary: ReviewSummary | null | undefined }) {
  const texts = useTexts('providerRatingAndReviews');
  // Without a usable average or count, 0 stands in, so the card shows 0 and "(0 …)" rather than a
  // gap. The singular word is for exactly 1; a count of 0 takes the plural.
  const score = averageOf(summary) ?? 0;
  const count = numberOf(summary?.reviewsCount) ?? 0;
  return (
    <View accessible>
      <View style={styles.line}>
        <AppText variant="amountLarge">{String(score)}</AppText>
        <AppText variant="note">{`${texts.outOf} 5.0`}</AppText>
      </View>
      <View style={styles.line}>
        <Stars score={score} size={20} />
        <AppText variant="note">{`(${count} ${count === 1 ? texts.review : texts.reviews})`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
