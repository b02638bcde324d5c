import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

export function NothingToReview() {
  const texts = useTexts('payments');
  const { pop } = useModule();
  return (
    <>
      <AppHeader text={texts.reviewPayment} hideMenu />
      <Screen>
        <PageState
          state="empty"
          title={texts.nothingToPayTitle}
          action={{ title: texts.backToPayments, onPress: () => pop() }}
        />
      </Screen>
    </>
  );
}
