import { useStore } from 'react-redux';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { ownScreen } from './layoutRules';
import { partnerOf } from './partners';
import type { RewardsScreens } from './screens';
import { useIsOlder } from './useIsOlder';

/** Opens a link on the rewards pages, after a notice if it leads to a partner. */
export function useRewardsLink() {
  const { getState } = useStore<object>();
  const { navigate } = useModule<RewardsScreens>();
  const goToPage = useGoToPage();
  const isOlder = useIsOlder();
  const texts = useTexts('rewards');
  return (link: string, otherwise?: () => void) => {
    const contentKey = partnerOf(link, texts, isOlder);
    if (contentKey) return navigate('thirdPartyDisclaimer', { data: { link, contentKey } });
    const screen = ownScreen(link);
    if (screen) return navigate(screen);
    const target = linkTarget({ link }, getNavigationData(getState()));
    if (target) goToPage({ on: 'link', key: target.link, type: target.type });
    else otherwise?.();
  };
}
