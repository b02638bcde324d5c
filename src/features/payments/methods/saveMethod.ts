import type { Store } from 'redux';
import { sendEvent } from '@/services/analytics';
import type { BankToken, CardToken } from '@/services/cardProcessor';
import type { PaymentMethodRecord } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { getMethods, getPlanDetail } from '../selectors';
import { payment } from '../state';

const { savePaymentMethodRequest, paymentMethodsRequest, clearAll } = payment.actions;

interface NewMethod {
  contractId: string;
  token: CardToken | BankToken;
  isPreferred: boolean;
  isAccount: boolean;
}

type Saved =
  | { method: PaymentMethodRecord }
  /** `unknown`: no answer identifies it, and the list doesn't show it, though it may only be late. */
  | { refused: 'exists' | 'unknown' | 'otherwise'; message?: string };

/** Saves a card or account with the plan. */
export async function saveMethod(
  store: Pick<Store<object>, 'dispatch' | 'getState'>,
  { contractId, token, isPreferred, isAccount }: NewMethod,
): Promise<Saved> {
  const methods = () => getMethods(store.getState(), contractId);
  const { publishableKey = '', accountConfigId } = getPlanDetail(store.getState(), contractId) ?? {};
  const before = new Set(methods().map(({ paymentMethodId }) => paymentMethodId));
  store.dispatch(clearAll());
  const outcome = await ask(
    store,
    savePaymentMethodRequest({
      paymentToken: token.id,
      contractId,
      priority: isPreferred,
      publishableKey,
      accountConfigId,
      addBank: isAccount,
    }),
  );
  const saved = outcome.ended === 'succeeded' ? outcome.answer?.data : null;
  // Loads the list, so that the form to which the member returns includes the new method.
  await ask(store, paymentMethodsRequest({ accountConfigId, contractId }));
  // The list shows whether the method was saved, whatever the answer says, and even if there was none.
  const method = methods().find(({ paymentMethodId, lastFour }) =>
    saved?.paymentMethodId
      ? paymentMethodId === saved.paymentMethodId
      : lastFour === token.last4 && !before.has(paymentMethodId),
  );
  // The list may not include the new method yet, although the answer does.
  if (method || saved?.paymentMethodId) {
    if (!isAccount) sendEvent('payment_add_method', {});
    return { method: method ?? { ...saved, paymentMethodId: saved?.paymentMethodId ?? '' } };
  }
  if (saved?.lastFour || (outcome.ended === 'failed' && outcome.isUnanswered)) return { refused: 'unknown' };
  // The back end's text for this isn't suitable for members.
  if (saved?.message === 'PaymentMethod Already Exist') return { refused: 'exists' };
  return { refused: 'otherwise', message: saved?.message };
}
