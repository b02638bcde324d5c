/*
 * Checks that a card whose validation ends after a change of member is neither held in the store
 * nor sent to the back end. The card processor is mocked with a promise that the test resolves by
 * hand, which fixes the order: start, sign out, close the page, sign in as someone else, and only
 * then the answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import type { CardToken } from '@/services/cardProcessor';
import { type InterstitialRecord, login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { resetMember } from '@/slices/actions';
import { cardProcessor, type TokenAnswer } from '../cardProcessor';
import { payment } from '../state';
import { useAddMethod } from './useAddMethod';

/**
 * Number and code can stay empty, since the processor is mocked and the hook itself doesn't check
 * the fields.
 */
const card = { name: 'Ada', number: '', expiry: '', securityCode: '', isPreferred: false };

// The two values take different paths in `useAddMethod`: true would save the card, false would
// hold it for a single payment.
test.each([true, false])(
  'whoever signs in while a card is checked doesn’t get it (kept: %s)',
  async isKept => {
    let answer = (_answer: TokenAnswer<CardToken>) => {};
    jest.spyOn(cardProcessor, 'createCardToken').mockReturnValue(
      new Promise(resolve => {
        answer = resolve;
      }),
    );
    // Requests succeed at once, and any that is made shows up in `sent`.
    const { store, sent } = storeForTest(() => ({ ok: true, status: 200, data: {} }));
    const signIn = (partyId: string) => {
      store.dispatch(savedFor.actions.changeSavedFor(partyId));
      store.dispatch(login.actions.requestUserInterstitialSuccess({} as InterstitialRecord));
    };
    signIn('P1');
    const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
    const plan = { contractId: 'C1', keepsAccounts: false, keepsOthers: false };
    const { result, unmount } = renderHook(() => useAddMethod(plan, () => {}), { wrapper });
    act(() => void result.current.addCard({ ...card, isKept }));
    act(() => void store.dispatch(resetMember('signOut')));
    unmount();
    signIn('P2');
    // The token arrives only now, when P2 is already signed in.
    await act(async () => answer({ token: { id: 'tok_1', last4: '4242' } as CardToken }));
    expect(payment.read(store.getState()).tempToken).toBeNull();
    expect(sent).toEqual([]);
  },
);
