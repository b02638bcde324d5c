import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import type { Changing } from '@/components/form/useChange';
import { useTexts } from '@/member/texts';
import { plannedFor } from '@/member/whatToPay';
import { useModule } from '@/navigation/useModule';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { buildMethodName } from '../rules/methods';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getMethods, getScheduledPayments } from '../selectors';
import { payment } from '../state';

const { deletePaymentsRequest, updatePaymentsRequest, paymentMethodsRequest } = payment.actions;

/** Makes a saved card or account the preferred one or an ordinary one, or removes it unless a coming payment needs it. */
export function useMethodChanges(plan: PlanDetail, method: PaymentMethodRecord, { change }: Changing) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { getState } = useStore<object>();
  const { navigate, layout } = useModule<typeof layouts.legacy>();
  const { contractId, accountConfigId, publishableKey, scheduledAPO } = plan;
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
  const removeNow = () =>
    change({ request: deletePaymentsRequest(request), look, isDone: root => !find(root) });

  const changeAutopay = () =>
    layout === 'legacy'
      ? navigate('AddPaymentMethod', { contractId, origin: 'PaymentSettings', editMode: true })
      : navigate('setupAutopay', { contractId });
  const remove = () => {
    const paysLater = (planned?: { paymentMethodId?: string }) =>
      planned?.paymentMethodId === paymentMethodId;
    const say = (text: string) => replaceDynamicValues(text, { method: buildMethodName(method, texts) });
    if (paysLater(scheduledAPO))
      return showAlert({
        title: texts.removePayOption,
        message: say(texts.methodInUse),
        buttons: [
          { title: cancel, cancels: true },
          { title: texts.changeAutopay, onPress: changeAutopay },
        ],
      });
    // Those of autopay may still name the card that paid before.
    if (plannedFor(getScheduledPayments(getState()), [plan]).some(paysLater))
      return showAlert({ title: texts.removePayOption, message: say(texts.methodInUse) });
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
