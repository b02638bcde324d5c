import { useTrackPress } from '@/member/useTrackPress';
import type { EventRecord } from '@/services/member/session';
import { payment } from './state';

/** The payment pages by their names in the log. */
export type PaymentPage =
  | 'PAYMENT_CENTER'
  | 'PAYMENT_MAKE_PAYMENT'
  | 'PAYMENT_SCHEDULED_PAYMENTS'
  | 'PAYMENT_REVIEW_PAYMENT'
  | 'PAYMENT_ADD_PYMT_METHOD'
  | 'PAYMENT_SETTINGS'
  | 'PAYMENT_HISTORY';

const log = (logEventRequest: EventRecord) => payment.actions.medcLogEventRequest({ logEventRequest });

/** Logs what the member pressed on this page, for example `report('MAKE_PAYMENT', 'Pay now')`. */
export function useReport(page: PaymentPage) {
  const trackPress = useTrackPress(log);
  return (press: string, text: string, from: PaymentPage = page) =>
    trackPress({ capability: 'PAYMENTS', subCapability: from, subSubCapability: press }, text);
}
