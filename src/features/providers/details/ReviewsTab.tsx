/*
 * Shows a provider's review score, the percentage who recommend them, and buttons that lead to
 * reading and writing reviews. The rating arrives as an answer with its own state: `PageState`
 * gets that state and the retry, while the summary inside feeds the score, the percentage and both
 * buttons. Each button hands the provider and the summary on together.
 */
import { useSelector } from 'react-redux';
import { recommendPercentOf, useReviewPages } from '@/care/reviews/useReviewPages';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { ReviewScore } from '../reviews/ReviewScore';

interface ReviewsTabProps {
  provider: ProviderDetailsRecord;
  rating: Answered<ReviewSummary>;
}

/** A summary of the reviews, with links to read them and to write one. */
export function ReviewsTab({ provider, rating: { state, answer: rating, retry } }: ReviewsTabProps) {
  const texts = useTexts('providerSearch');
  const { read, rate } = useReviewPages();
  const isLooking = useSelector(mayOnlyLook);
  // Compared with null below, not tested for truthiness, so that 0 percent is still shown.
  const percent = recommendPercentOf(rating);
  // Without a rating, `Number(undefined)` is NaN, which isn't greater than 0, so the button for
  // reading is hidden just as for a count of 0.
  return (
    <PageState state={state} shape={<PageShape cards={1} />} onRetry={retry}>
      <Card>
        <ReviewScore summary={rating} />
        {percent === null ? null : <AppText>{fill(texts.recommend, { percent })}</AppText>}
      </Card>
      {Number(rating?.reviewsCount) > 0 ? (
        <AppButton kind="outlined" title={texts.readReviews} onPress={() => read(provider, rating)} />
      ) : null}
      {isLooking ? null : (
        <AppButton kind="link" title={texts.rateProvider} onPress={() => rate(provider, rating)} />
      )}
    </PageState>
  );
}
