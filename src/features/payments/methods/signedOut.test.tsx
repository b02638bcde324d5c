/*
 * Checks that work which was under way when a member signed out has no effect afterwards. `open`
 * provides a store with a signed-in member and a loaded plan, and leaves requests pending until a
 * test answers them. Each test starts something, signs out in the middle, lets the late answer
 * arrive and then looks at what reached the store, the back end or a callback.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { showAlert } from '@/components/feedback/showAlert';
import { ModuleContext } from '@/navigation/useModule';
import type { AccountBalance, PlanDetail } from '@/services/member/payments';
import type { ServiceResponse } from '@/services/response';
import { type InterstitialRecord, login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { resetMember } from '@/slices/actions';
import { cardProcessor } from '../cardProcessor';
import { useMethodChanges } from '../settings/useMethodChanges';
import { payment } from '../state';
import { useAddMethod } from './useAddMethod';

// No alert is drawn, so the second test finds its buttons in the recorded call.
jest.mock('@/components/feedback/showAlert', () => ({ showAlert: jest.fn() }));

const plan = { contractId: 'C1', publishableKey: 'pk' } as PlanDetail;

function open() {
  // Each request adds its resolver here and stays pending until a test calls it.
  const answers: ((response: ServiceResponse) => void)[] = [];
  const { store, sent } = storeForTest(() => new Promise(resolve => answers.push(resolve)));
  // Loads the plan for each person. After P2 has signed in, C1 is there again, so a missing plan
  // can't be what stops the card: the change of person has to be noticed.
  const signIn = (partyId: string) => {
    store.dispatch(savedFor.actions.changeSavedFor(partyId));
    store.dispatch(login.actions.requestUserInterstitialSuccess({} as InterstitialRecord));
    store.dispatch(payment.actions.accountBalanceSuccess({ planDetails: [plan] } as AccountBalance));
  };
  signIn('P1');
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ModuleContext value={{ layout: 'digital' } as never}>{children}</ModuleContext>
    </Provider>
  );
  const signOut = () => act(() => void store.dispatch(resetMember('signOut')));
  return { store, sent, answers, wrapper, signIn, signOut };
}

test.each([true, false])(
  'a card that is checked while its holder signs out is held for nobody else (kept: %s)',
  async isKept => {
    const { store, sent, wrapper, signIn, signOut } = open();
    // Stands in until the mocked promise puts its own resolver here. The test thereby decides when
    // the card check ends.
    let check = (_answer: Awaited<ReturnType<typeof cardProcessor.createCardToken>>) => {};
    jest.spyOn(cardProcessor, 'createCardToken').mockReturnValue(
      new Promise(resolve => {
        check = resolve;
      }),
    );
    const { result, unmount } = await renderHook(
      () => useAddMethod({ contractId: 'C1', keepsAccounts: false, keepsOthers: false }),
      { wrapper },
    );
    const card = { name: 'Ada', number: '4', expiry: '01/40', securityCode: '1', isKept, isPreferred: false };
    // The promise is dropped with `void`, because it can't settle before `check` is called and
    // waiting for it here would never end.
    await act(async () => void result.current.addCard(card));
    await signOut();
    // The page closes while the card check is still pending, but the function that waits for it
    // carries on.
    await unmount();
    // The next person to sign in may be looking after the same plan.
    signIn('P2');
    await act(async () =>
      check({ token: { id: 'tok_1', fundingType: 'credit', brand: 'Visa', last4: '1111' } }),
    );
    // Covers both ways a card could get through: one that isn't kept would end up in `tempToken`,
    // and a kept one would cause a request in `sent`.
    expect(payment.read(store.getState()).tempToken).toBeNull();
    expect(sent).toEqual([]);
  },
);

test('whoever signs out right after they wanted a card removed has it still', async () => {
  const { sent, answers, wrapper, signOut } = open();
  const change = jest.fn();
  const { result } = await renderHook(
    () => useMethodChanges(plan, { paymentMethodId: 'm1' }, { change } as never),
    { wrapper },
  );
  result.current.remove();
  // Takes the last button as the one that agrees to the removal.
  const agree = jest.mocked(showAlert).mock.lastCall?.[0].buttons?.at(-1);
  await act(async () => agree?.onPress?.());
  // Makes sure that the requests are really out before the sign-out; otherwise there would be no
  // late answers to test.
  expect(sent).toHaveLength(2);
  await signOut();
  // The answers report success, so a failed request can't be the reason that `change` isn't
  // called.
  await act(async () => {
    for (const answer of answers) answer({ ok: true, status: 200 });
  });
  expect(change).not.toHaveBeenCalled();
});
