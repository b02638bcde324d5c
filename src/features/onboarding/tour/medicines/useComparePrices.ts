import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { useTour } from '../useTour';

/** Opens the pharmacy that compares prices and delivers medicine. */
export function useComparePrices() {
  const { openLink } = useTour();
  const { primeHomeDeliveryLink: drugURL } = useTexts('careTeam');
  return {
    /** Empty for plans without such a pharmacy. */
    drugURL,
    compare: (link = drugURL) => {
      openLink(link);
      sendEvent('cta_click', { cta_name: 'Compare Drug Prices', cta_type: 'UBYP Explore My Plan' });
    },
  };
}
