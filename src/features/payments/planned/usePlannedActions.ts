/*
 * Builds the buttons for one scheduled payment as pairs of a title and an `onPress`. Cancelling
 * and skipping first ask in a dialog, then go through `changing.change`, which gets the request, a
 * request that reloads the schedules, and a test on the state that tells whether the change has
 * happened. Editing only navigates to the payment form.
 */
import { useStore } from 'react-redux';
import { type Alert, showAlert } from '@/components/feedback/showAlert';
import type { Changing } from '@/components/form/useChange';
import { billsOf, dropKeys } from '@/member/payments/heldPayments';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { useTurnOffAutopay } from '../autopay/useTurnOffAutopay';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getScheduledPayments } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';

const { deletePaymentScheduleRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

const CALLED_OFF = 'scheduled payment successfully deleted';

interface Planned {
  schedule: ScheduledPayment;
  plan?: PlanDetail;
  changing: Changing;
  /** The formatted amount and date. */
  amount: string;
  date: string;
}

/**
 * The actions for a scheduled payment. The member can change or cancel their own. Autopay payments can be skipped, or
 * autopay can be turned off.
 */
export function usePlannedActions({ schedule, plan, changing, amount, date }: Planned) {
  const texts = useTexts('payments');
  const { back } = useTexts('general');
  const { dispatch } = useStore();
  const { navigate, layout } = useModule<typeof layouts.digital>();
  const turnOff = useTurnOffAutopay('PAYMENT_SCHEDULED_PAYMENTS', changing);
  const { paymentScheduleId, contractId = '', paymentMethodId, nextScheduledDate } = schedule;
  const publishableKey = plan?.publishableKey;
  // Finds this payment in the state passed in. `schedule` can't serve for that, as it keeps the
  // values from the render in which the button was made.
  const now = (root: object) =>
    getScheduledPayments(root)?.find(entry => entry.paymentScheduleId === paymentScheduleId);

  const askTo = (
    title: string,
    question: Pick<Alert, 'title' | 'message'>,
    agree: () => Promise<unknown>,
  ) => ({
    title,
    // The agreeing button repeats the action's own title. The dialog isn't dismissable, so the
    // member has to choose one of the two buttons.
    onPress: () =>
      showAlert({
        ...question,
        buttons: [
          { title: back, cancels: true },
          { title, onPress: () => void agree() },
        ],
        dismissable: false,
      }),
  });
  const cancel = async () => {
    if (layout === 'legacy') sendEvent(`${CALLED_OFF} CX`, CALLED_OFF, CALLED_OFF);
    sendScreenView(NavigationService.getRouteName() ?? '');
    // The result is needed below: the idempotency key is dropped only once the payment is known to
    // be off, and stays held otherwise.
    const isOff = await changing.change({
      request: deletePaymentScheduleRequest({
        paymentScheduleId,
        contractId,
        publishableKey: publishableKey ?? null,
      }),
      look: schedulePaymentHistoryRequest(),
      // A cancelled payment is recognised by its id having left the list.
      isDone: root => !now(root),
    });
    // If the payment got no answer, the app can stop looking for it now.
    if (isOff && plan && schedule.idempotencyKey) await dropKeys(billsOf([plan]), schedule.idempotencyKey);
  };
  const skip = async () => {
    await changing.change({
      request: payment.actions.updateApoRequest({
        scheduleId: paymentScheduleId,
        contractId,
        paymentMethodId,
        publishableKey,
        email: schedule.receiptEmailAddress ?? plan?.scheduledAPO?.receiptEmailAddress,
        suspendAPO: 'Y',
      }),
      look: schedulePaymentHistoryRequest(),
      // A skipped payment may stay in the list under the same id with a later date, so the dates
      // are compared. If it was planned for 5 March and now shows 5 April, the skip is done. It
      // also counts as done when the payment has left the list, since `undefined` differs from the
      // old date.
      isDone: root => now(root)?.nextScheduledDate !== nextScheduledDate,
    });
    // After skipping, the member has to pay the bill themselves, so all pages need the new balance.
    dispatch(payment.actions.accountBalanceRequest({}));
  };
  const edit = () => navigate('makeaPayment', { contractId, source: 'scheduleaPayment', paymentScheduleId });

  // Joined without separators, so any spaces around the amount and date have to come from the
  // texts. A missing `lastFour` adds nothing, because `join` turns `undefined` into an empty
  // string.
  const cancelled = [
    texts.cancelPaymentPending,
    amount,
    texts.cancelPaymentPending1,
    date,
    texts.cancelPaymentPending2,
    schedule.lastFour,
  ].join('');
  // Anything but 'Y' counts as the member's own payment, including a missing indicator.
  if (schedule.apoIndicator !== 'Y')
    return [
      { title: texts.changePlanned, onPress: edit },
      askTo(texts.cancelPlanned, { title: texts.cancelSchedulePayment, message: cancelled }, cancel),
    ];
  // `turnOff` needs the plan, so without one only skipping is offered. It is called directly, not
  // through `askTo`.
  const stop = plan ? [{ title: texts.turnOffAutopay, onPress: () => turnOff(plan, paymentScheduleId) }] : [];
  const skipped = replaceDynamicValues(texts.autoPayAboutToCancel, { date });
  return [askTo(texts.skipOnce, { title: texts.skipAutopay, message: skipped }, skip), ...stop];
}
