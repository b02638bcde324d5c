import { useStore } from 'react-redux';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/navigationKeys';
import { useModule } from '@/navigation/useModule';
import type { HealthCenterScreens } from './screens';

/** Opens what the texts of the health center link to. Before somebody else's page stands a notice. */
export function useCareLink() {
  const { getState } = useStore<object>();
  const { navigate } = useModule<HealthCenterScreens>();
  const goToPage = useGoToPage();
  return (link: string) => {
    const target = linkTarget({ link }, getNavigationData(getState()));
    if (target?.type === 'externalLink') navigate('Disclaimer', { link });
    else if (target) goToPage({ on: 'link', key: target.link });
  };
}
