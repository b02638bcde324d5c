/*
 * Opens the pages for reading and for writing reviews of a provider. Both report the press and
 * then navigate with the keys from reviewKeysOf; reading also hands over the percentage of people
 * who recommend the provider.
 */
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ReviewSummary } from '@/services/member/reviews';
import { numberOf, type ProviderFacts } from '../selectors';
import { useWantedEvent } from '../useFindCareEvent';
import { reviewKeysOf } from './reviewKeys';

/** A whole percentage, or null if nobody has been asked. */
export function recommendPercentOf(summary: ReviewSummary | null | undefined): number | null {
  const { recommendYesCount, recommendRespCount } = summary?.reviewSummaryMetrics ?? {};
  // A missing count is taken as 0, which leads to null below instead of a division by zero.
  const asked = numberOf(recommendRespCount) ?? 0;
  // Cuts the fraction off instead of rounding: 2 of 3 gives 66, and 199 of 200 gives 99, so 100
  // means that everybody said yes.
  return asked > 0 ? Math.trunc(((numberOf(recommendYesCount) ?? 0) / asked) * 100) : null;
}

/** Opens the reviews of a provider, and the page for writing one. */
export function useReviewPages() {
  const { hidePRPFlag } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const tell = useWantedEvent();
  return {
    // The keys that came with the summary go first. If they are undefined, reviewKeysOf uses the
    // provider's own.
    read(provider: ProviderFacts, summary?: ReviewSummary | null) {
      sendEvent('provider detail scenario', 'review summary', 'open review summary');
      tell('Reviews_Tab', 'Reviews');
      navigate('providerReviews', {
        ...reviewKeysOf(provider, hidePRPFlag, summary?.fivePartKey),
        provider,
        recommendPercent: recommendPercentOf(summary),
      });
    },
    // This page takes the provider as `providerDetailData`, unlike the one for reading.
    rate(provider: ProviderFacts, summary?: ReviewSummary | null) {
      sendEvent('provider detail scenario', 'provider rating', 'open provider rating');
      tell('Reviews_Tab', 'Rate_Provider');
      navigate('providerRating', {
        ...reviewKeysOf(provider, hidePRPFlag, summary?.fivePartKey),
        providerDetailData: provider,
      });
    },
  };
}
