import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import type { Changing } from '@/components/form/useChange';
import { plannedFor } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { buildMethodName } from '../rules/methods';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getMethods, getPlanDetail, getScheduledPayments } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';

const { deletePaymentsRequest, updatePaymentsRequest, paymentMethodsRequest } = payment.actions;

/**
 * Makes a saved card or account the preferred one or an ordinary one. Also removes it, unless an upcoming payment needs
 * it.
 */
export function useMethodChanges(plan: PlanDetail, method: PaymentMethodRecord, { change }: Changing) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const store = useStore<object>();
  const { getState } = store;
  const { navigate, layout } = useModule<typeof layouts.legacy & typeof layouts.digital>();
  const { contractId, accountConfigId, publishableKey } = plan;
  const { paymentMethodId } = method;
  const request = { accountConfigId, contractId, publishableKey, paymentMethodId };
  const look = paymentMethodsRequest({});
  const find = (root: object) =>
    getMethods(root, contractId).find(saved => saved.paymentMethodId === paymentMethodId);

  const priority = !method.priority;
  const prefer = () =>
    change({
      request: updatePaymentsRequest({ ...request, priority }),
      look,
      isDone: root => Boolean(find(root)?.priority) === priority,
    });

  const changeAutopay = () =>
    layout === 'legacy' && getMethods(getState(), contractId).length < 2
      ? navigate('AddPaymentMethod', { contractId, origin: 'PaymentSettings', editMode: true })
      : navigate('setupAutopay', { contractId });
  const openPlanned = () =>
    layout === 'legacy'
      ? navigate('SchedulePayments')
      : navigate('paymentCenter', { value: 'schedulePayments' });
  const say = (text: string) => replaceDynamicValues(text, { method: buildMethodName(method, texts) });
  /** If an upcoming payment needs the card or account, it isn't removed, and the member is told why. */
  const isNeeded = () => {
    const paysLater = (planned?: { paymentMethodId?: string }) =>
      planned?.paymentMethodId === paymentMethodId;
    const { scheduledAPO } = getPlanDetail(getState(), contractId) ?? plan;
    const ofAutopay = paysLater(scheduledAPO);
    // Scheduled payments by autopay may still name the previous card.
    if (!ofAutopay && !plannedFor(getScheduledPayments(getState()), [plan]).some(paysLater)) return false;
    showAlert({
      title: texts.removePayOption,
      message: say(texts.methodInUse),
      buttons: [
        { title: cancel, cancels: true },
        ofAutopay
          ? { title: texts.changeAutopay, onPress: changeAutopay }
          : { title: texts.seePlanned, onPress: openPlanned },
      ],
    });
    return true;
  };
  const removeNow = async () => {
    // Autopay may have been turned on in the meantime, in another tab or by somebody else.
    const looks = await Promise.all([
      ask(store, payment.actions.accountBalanceRequest({})),
      ask(store, SchedulePaymentHistory.actions.schedulePaymentHistoryRequest()),
    ]);
    if (looks.some(({ ended }) => ended === 'void') || isNeeded()) return;
    await change({ request: deletePaymentsRequest(request), look, isDone: root => !find(root) });
  };
  const remove = () => {
    if (isNeeded()) return;
    showAlert({
      title: texts.removePayOption,
      message: say(texts.removeMethodQuestion),
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.removeMethod, onPress: () => void removeNow() },
      ],
    });
  };
  return { prefer, remove };
}
