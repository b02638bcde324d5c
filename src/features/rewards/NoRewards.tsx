/*
 * Fills the page when there are no rewards to show, and leads on to the benefits. One flag,
 * whether the plan has ended, chooses both the title and the message, so the two stay in
 * agreement.
 */
import Gift from 'lucide-react-native/icons/gift';
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { useGoToPage } from '@/links/useGoToPage';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';

/** Shown to members whose plan has no rewards, with what it offers instead. */
export function NoRewards() {
  const texts = useTexts('rewards');
  const goToPage = useGoToPage();
  const hasEnded = useSelector(hasPlanEnded);
  return (
    <PageState
      state="empty"
      picture={Gift}
      title={hasEnded ? texts.noneEarnedTitle : texts.noRewardsTitle}
      message={hasEnded ? texts.noneEarnedText : texts.noRewardsText}
      action={{
        title: texts.noRewardsButton,
        // Names a link key, and leaves it to `goToPage` to find the page.
        onPress: () => goToPage({ on: 'link', key: 'benefits' }),
      }}
    />
  );
}
