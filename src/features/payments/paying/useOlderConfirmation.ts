import { useEffect, useEffectEvent } from 'react';
import { useFeedbackOnceShown } from '@/components/feedback/useFeedbackQuestion';
import { sendEvent } from '@/services/analytics';
import { isOlder } from '../rules/order';

/** On the older platform, sends an event for the confirmation, and asks whether the member likes the app. */
export function useOlderConfirmation(source: string | undefined, isShown: boolean) {
  const count = useEffectEvent(() => {
    if (source !== 'today' && source !== 'schedule') return;
    sendEvent(
      'Payment Confirmation CX',
      'On load of confirmation page ',
      'show  payment confirmation details',
    );
  });
  useEffect(() => count(), []);
  useFeedbackOnceShown('paymentConfirmation', isShown && isOlder(source));
}
