import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isOlder, type OrderSource } from '../rules/order';
import { useReport } from '../useReport';

/** What the buttons of the review do, each press counted. The older pages are counted in a way of their own. */
export function usePressesOnReview(source: OrderSource) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop, popToTop } = useModule();
  const report = useReport('PAYMENT_REVIEW_PAYMENT');
  if (isOlder(source))
    return {
      countSubmit: () => {
        if (source !== 'today' && source !== 'schedule') return;
        sendEvent('Submit Payment CX', 'On Click of Submit Payment', 'show Submit Payment details');
        sendScreenView('PaymentsReview');
      },
      links:
        // Whatever a quick payment lets one choose stands on this very page, which may be the first that opened.
        source === 'quickPay'
          ? [{ title: cancel, kind: 'outlined' as const, onPress: () => pop() }]
          : [
              { title: texts.changeSomething, onPress: () => pop() },
              { title: cancel, kind: 'outlined' as const, onPress: () => popToTop() },
            ],
    };
  const change = () => {
    report('RETURN_TO_MAKE_PAYMENT', texts.changeSomething);
    pop();
  };
  return {
    countSubmit: (title: string) => report('SUBMIT_PAYMENT', title),
    links: [{ title: texts.changeSomething, onPress: change }],
  };
}
