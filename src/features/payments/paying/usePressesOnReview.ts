import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isOlder, type OrderSource } from '../rules/order';
import { usePaymentsHome } from '../usePaymentsHome';
import { useReport } from '../useReport';

interface ReviewPresses {
  countSubmit: (title: string) => void;
  /** Returns to the form. */
  change?: () => void;
  cancel?: () => void;
}

/** The actions for the review's buttons, which also log each press. The older pages have different log entries. */
export function usePressesOnReview(source: OrderSource): ReviewPresses {
  const texts = useTexts('payments');
  const { pop } = useModule();
  const toPayments = usePaymentsHome();
  const report = useReport('PAYMENT_REVIEW_PAYMENT');
  if (isOlder(source))
    return {
      countSubmit: () => {
        if (source !== 'today' && source !== 'schedule') return;
        sendEvent('Submit Payment CX', 'On Click of Submit Payment', 'show Submit Payment details');
        sendScreenView('PaymentsReview');
      },
      // For quick payments, all choices are on this page, which may also be the first one that opened.
      ...(source === 'quickPay' ? { cancel: () => pop() } : { change: () => pop(), cancel: toPayments }),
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
