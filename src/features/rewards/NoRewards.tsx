import Gift from 'lucide-react-native/icons/gift';
import { PageState } from '@/components/page/PageState';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';

/** For members whose plan has no rewards: what it has instead. */
export function NoRewards() {
  const texts = useTexts('rewards');
  const goToPage = useGoToPage();
  return (
    <PageState
      state="empty"
      picture={Gift}
      title={texts.noRewardsTitle}
      message={texts.noRewardsText}
      action={{
        title: texts.noRewardsButton,
        onPress: () => goToPage({ on: 'link', key: 'benefits' }),
      }}
    />
  );
}
