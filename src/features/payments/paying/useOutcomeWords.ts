import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NO_RIGHT } from '@/services/response';
import { isInDoubt, type PaymentOutcome } from '../processing/outcome';
import { confirmationOf, isPlanned } from '../rules/confirmation';
import { isForToday, type PaymentOrder, today } from '../rules/order';
import { getMethods } from '../selectors';

/** The texts for the outcome of a payment, on its page or as an alert if the member has left it. */
export function useOutcomeWords(order: PaymentOrder) {
  const { lines, paymentScheduleId } = order;
  const texts = useTexts('payments');
  const { notChanged, changeNotKnown } = useTexts('general');
  const language = useLanguage();
  const { getState } = useStore<object>();

  /** The record of an earlier payment according to the plan, whose amount may be different. */
  const recordOf = ({ payments }: Extract<PaymentOutcome, { ended: 'paid' }>) => {
    const paid = lines.filter(({ plan }) =>
      payments.some(({ contractId = plan.contractId }) => contractId === plan.contractId),
    );
    const [line, other] = paid;
    if (!line || other) return confirmationOf(paid, null, texts, payments);
    const { scheduledDate: date = today(), lastFour } = payments[0] ?? {};
    const saved = getMethods(getState(), line.plan.contractId);
    const method = saved.find(known => known.lastFour === lastFour) ?? line.method;
    return confirmationOf([{ ...line, date, method }], null, texts, payments);
  };

  const problemOf = (outcome: PaymentOutcome, wasSent: boolean) => {
    const { ended } = outcome;
    if (ended === 'refused' && outcome.status === NO_RIGHT) return texts.lookOnly;
    if (ended === 'changed') return texts.billChanged;
    if (ended === 'notPlanned') return texts.notPlanned;
    if (ended === 'stopped') return paymentScheduleId ? undefined : texts[outcome.why];
    if (ended === 'refused' && outcome.wasPlanned) return texts.plannedRefused;
    if (paymentScheduleId && isInDoubt(outcome) && isForToday(order)) return texts.stillChecked;
    if (paymentScheduleId && wasSent) return ended === 'notKnown' ? changeNotKnown : notChanged;
    if (ended === 'refused') return outcome.message || texts.paymentRefused;
    return ended === 'notPaid' && wasSent ? texts.paymentNotMade : undefined;
  };

  const tellLater = (outcome: PaymentOutcome) => {
    if (outcome.ended === 'void') return;
    const problem = problemOf(outcome, true);
    if (problem)
      return void showAlert({ title: paymentScheduleId ? undefined : texts.refusedTitle, message: problem });
    if (outcome.ended !== 'paid')
      return void showAlert({ title: texts.checkingTitle, message: texts.stillChecked });
    const record = recordOf(outcome);
    const { amount, currentDate, displayPlanName } = record;
    const day = formatDate(currentDate, 'long', { language });
    showAlert({
      title: isPlanned(record) ? texts.plannedTitle : texts.arrivedTitle,
      message: [formatMoney(amount), displayPlanName, day].filter(Boolean).join(' · '),
    });
  };
  return { recordOf, problemOf, tellLater };
}
