import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

interface NothingToReviewProps {
  page?: 'reviewPayment' | 'makePayment';
  /** The reason why nothing can be paid. Without one, everything has been paid. */
  why?: string;
}

/** Replaces the form or review if there is nothing to pay. */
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
