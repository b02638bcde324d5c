import { openWebPage } from '@/components/outside/openWebPage';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { RewardsScreens } from './screens';

/** Opens the page of the partner who keeps the gift cards, after a notice where the plan `asks` before it. */
export function useCardKeeper({ asks }: { asks: boolean }) {
  const { visitWexHealthLink: link, wex: contentKey } = useTexts('rewards');
  const { navigate } = useModule<RewardsScreens>();
  return () => (asks ? navigate('thirdPartyDisclaimer', { data: { link, contentKey } }) : openWebPage(link));
}
