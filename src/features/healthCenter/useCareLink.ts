import { useSelector, useStore } from 'react-redux';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/links/navigationKeys';
import { getLanguageContent } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { HealthCenterScreens } from './screens';

/** Partners by the names in their links, with the section of texts for the notice and the logo. */
const PARTNERS = [
  { name: 'mequilibrium', words: 'mequilibrium', logo: 'MeQuilibrium' },
  { name: 'lucet', words: 'lucet', logo: 'MentalHealth' },
  { name: 'vaska365', words: 'ardevo', logo: 'newRewards' },
  { name: 'onlife', words: 'ardevo', logo: 'newRewards' },
  { name: 'pharmacy', words: 'prime', logo: 'PrimeLogo' },
] as const;

/** Opens a page of the app or, after a notice, a partner's page. The plan's own pages need no notice. */
export function useCareLink() {
  const texts = useSelector(getLanguageContent);
  const { getState } = useStore<object>();
  const { navigate } = useModule<HealthCenterScreens>();
  const goToPage = useGoToPage();
  return (link: string) => {
    const target = linkTarget({ link }, getNavigationData(getState()));
    if (target?.type === 'externalLink') {
      const partner = PARTNERS.find(({ name }) => link.toLowerCase().includes(name));
      navigate('Disclaimer', { link, content: partner && texts[partner.words], logo: partner?.logo });
    } else if (target) goToPage({ on: 'link', key: target.link });
  };
}
