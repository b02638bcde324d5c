/*
 * Sums up a provider's reviews as a star, an average score and a count, which link to the reviews
 * if a handler is given. While the review is null, or if there is no score or count, a plain note
 * takes its place.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { averageOf } from '../reviews/averageOf';

interface ReviewLineProps {
  /** Null while it's loading. Its space is reserved. */
  review: ReviewSummary | null;
  /** Opens the reviews. */
  onPress?: () => void;
}

/** "4.9 of 5 (184)" */
export function ReviewLine({ review, onPress }: ReviewLineProps) {
  const texts = useTexts('providerSearch');
  const score = averageOf(review);
  // The count is converted to a number first, so "0" counts as no reviews, and text that isn't a
  // number gives NaN, which is treated the same way.
  const count = Number(review?.reviewsCount ?? 0);
  // The single space holds the height of the line until the review arrives.
  if (!score || !count) return <AppText variant="note">{review ? texts.noReviews : ' '}</AppText>;
  const rated = fill(texts.rated, { score: score.toFixed(1) });
  const reviews = fill(texts.reviewCount, { count });
  // Without onPress it is announced as an image with a label, not as a link that does nothing.
  return (
    <PressableLink
      disabled={!onPress}
      role={onPress ? 'link' : 'img'}
      aria-label={`${rated}, ${reviews}`}
      onPress={() => onPress?.()}
      style={styles.line}
    >
      <Star size={14} color={colors.core3Standard} fill={colors.core3Standard} />
      <AppText variant="small" style={onPress && styles.link}>{`${rated} (${count})`}</AppText>
    </PressableLink>
  );
}

const styles = StyleSheet.create({
  /** The touch area is higher than the text. */
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: touchSize, marginVertical: -12 },
  link: { color: colors.hyperlinkPrimary, textDecorationLine: 'underline' },
});
