import { MOST_STARS } from '@/components/text/Stars';
import type { ReviewSummary } from '@/services/member/reviews';
import { numberOf } from '../selectors';

/** The average number of stars, or null if there is none. One odd review could have spoilt the sum. */
export function averageOf(summary: ReviewSummary | null | undefined): number | null {
  const average = numberOf(summary?.reviewSummaryMetrics?.experienceAverageScore);
  return average !== null && average > 0 && average <= MOST_STARS ? average : null;
}
