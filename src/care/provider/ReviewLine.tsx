import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

interface ReviewLineProps {
  /** Null while it is on its way: it finds its room kept. */
  review: ReviewSummary | null;
  /** Opens the reviews. */
  onPress?: () => void;
}

/** "4.9 of 5 · 184 reviews" */
export function ReviewLine({ review, onPress }: ReviewLineProps) {
  const texts = useTexts('providerSearch');
  const score = Number(review?.reviewSummaryMetrics?.experienceAverageScore);
  const count = Number(review?.reviewsCount ?? 0);
  if (!score || !count) return <AppText variant="note">{review ? texts.noReviews : ' '}</AppText>;
  const reviews = count === 1 ? texts.oneReview : fill(texts.reviewCount, { count });
  return (
    <View style={styles.line}>
      <Star size={14} color={colors.core3Standard} fill={colors.core3Standard} aria-hidden />
      <AppText variant="small" style={styles.words}>
        {`${fill(texts.rated, { score: score.toFixed(1) })} · `}
        <AppText variant="small" onPress={onPress}>
          {reviews}
        </AppText>
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
