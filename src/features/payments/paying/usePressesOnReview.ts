import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isOlder, type OrderSource } from '../rules/order';
import { useReport } from '../useReport';

interface ReviewPresses {
  countSubmit: (title: string) => void;
  /** Back to what was chosen. */
  change?: () => void;
  cancel?: () => void;
}

/** What the buttons of the review do, each press counted. The older pages are counted in a way of their own. */
export function usePressesOnReview(source: OrderSource): ReviewPresses {
  const texts = useTexts('payments');
  const { pop, popToTop } = useModule();
  const report = useReport('PAYMENT_REVIEW_PAYMENT');
  if (isOlder(source))
    return {
      countSubmit: () => {
        if (source !== 'today' && source !== 'schedule') return;
        sendEvent('Submit Payment CX', 'On Click of Submit Payment', 'show Submit Payment details');
        sendScreenView('PaymentsReview');
      },
      // Whatever a quick payment lets one choose stands on this very page, which may be the first that opened.
      ...(source === 'quickPay'
        ? { cancel: () => pop() }
        : { change: () => pop(), cancel: () => popToTop() }),
    };
  const change = () => {
    report('RETURN_TO_MAKE_PAYMENT', texts.changeSomething);
    pop();
  };
  return {
    countSubmit: (title: string) => report('SUBMIT_PAYMENT', title),
    change,
  };
}
