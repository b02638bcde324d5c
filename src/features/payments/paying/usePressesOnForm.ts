import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentSource } from '../records';
import { useReport } from '../useReport';
import type { usePaymentForm } from './usePaymentForm';

/** The names of the form in the log, which differ between new and scheduled payments. */
const NAMES = {
  makeaPayment: { page: 'PAYMENT_MAKE_PAYMENT', add: 'ADD_PAYMENT_METHOD', cancel: 'CANCEL_PAYMENT' },
  scheduleaPayment: {
    page: 'PAYMENT_SCHEDULED_PAYMENTS',
    add: 'ADD_PYMT_METHOD',
    cancel: 'CANCEL_SCHED_PYMT',
  },
} as const;

type Form = Pick<ReturnType<typeof usePaymentForm>, 'review' | 'addMethod'>;

/** The actions for the form's buttons, which also log each press. */
export function usePressesOnForm(source: PaymentSource, { review, addMethod }: Form) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const names = NAMES[source];
  const report = useReport(names.page);
  return {
    review: () => {
      if (source === 'scheduleaPayment') report('SAVE_SCHED_PYMT', texts.reviewPayment);
      report('REVIEW_PAYMENT', texts.reviewPayment, 'PAYMENT_MAKE_PAYMENT');
      review();
    },
    addMethod: () => {
      report(names.add, texts.addMethod);
      addMethod();
    },
    cancel: () => {
      report(names.cancel, cancel);
      pop();
    },
  };
}
