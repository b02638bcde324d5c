import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { OnboardingScreens } from '../../screens';

/** The way to the pharmacy that delivers medicine and compares prices. It is somebody else's: the member is told so. */
export function useComparePrices() {
  const { navigate } = useModule<OnboardingScreens>();
  const { primeHomeDeliveryLink: drugURL } = useTexts('careTeam');
  const pressedLink = (link: string) => navigate('Disclaimer', { link });
  return {
    /** Empty for plans without such a pharmacy. */
    drugURL,
    pressedLink,
    compare: (link = drugURL) => {
      pressedLink(link);
      sendEvent('cta_click', { cta_name: 'Compare Drug Prices', cta_type: 'UBYP Explore My Plan' });
    },
  };
}
