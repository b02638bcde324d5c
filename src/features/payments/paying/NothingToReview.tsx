import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

interface NothingToReviewProps {
  page?: 'reviewPayment' | 'makePayment';
  /** Why nothing can be paid; without it, everything is paid. */
  why?: string;
}

/** Where a payment was to be reviewed, or written, and none is open. */
export function NothingToReview({ page = 'reviewPayment', why }: NothingToReviewProps) {
  const texts = useTexts('payments');
  const { pop } = useModule();
  return (
    <>
      <AppHeader text={texts[page]} hideMenu />
      <Screen>
        <PageState
          state="empty"
          title={texts.nothingToPayTitle}
          message={why}
          action={{ title: texts.backToPayments, onPress: () => pop() }}
        />
      </Screen>
    </>
  );
}
