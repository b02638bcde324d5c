import { openWebPage } from '@/components/outside/openWebPage';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { RewardsScreens } from './screens';

/** Opens the website of the gift card's provider, after a notice if `asks` is true. */
export function useCardKeeper({ asks }: { asks: boolean }) {
  const { visitWexHealthLink: link, wex: contentKey } = useTexts('rewards');
  const { navigate } = useModule<RewardsScreens>();
  return () => (asks ? navigate('thirdPartyDisclaimer', { data: { link, contentKey } }) : openWebPage(link));
}
