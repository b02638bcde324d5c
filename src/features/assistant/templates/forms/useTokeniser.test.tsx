/*
 * Checks what happens to a card token that arrives after its holder has left. The test holds the
 * processor's answer back, signs the member out in one of the two runs, and then looks for the
 * card in the conversation.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { cardProcessor } from '@/features/payments/parts';
import { resetMember } from '@/slices/actions';
import { assistantMessage } from '../../conversation/messages';
import { chatBot } from '../../state';
import { NO_CARD, useTokeniser } from './useTokeniser';

test.each([false, true])(
  'a card is given to the conversation that asked for it alone (holder signs out: %s)',
  async hasLeft => {
    const { store } = storeForTest(() => new Promise(() => {}));
    const form = assistantMessage({ templateType: 'paymentMethod' });
    store.dispatch(chatBot.actions.updateChatConversation([form]));
    // Marks the form as the open one, as `DialogForm` would on screen.
    store.dispatch(chatBot.actions.changeOpenForm(form.key));
    // The mock replaces this with its promise's `resolve`, so the test decides when the token
    // arrives.
    let check = (_answer: Awaited<ReturnType<typeof cardProcessor.createCardToken>>) => {};
    jest.spyOn(cardProcessor, 'createCardToken').mockReturnValue(
      new Promise(resolve => {
        check = resolve;
      }),
    );
    const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
    const { result } = await renderHook(() => useTokeniser('key'), { wrapper });
    void result.current.sendCard({ values: NO_CARD, check: () => true } as never);
    // Must come between sending the card and answering, since that gap is what is tested.
    if (hasLeft) await act(() => void store.dispatch(resetMember('signOut')));
    await act(async () =>
      check({ token: { id: 'tok_1', fundingType: 'credit', brand: 'Visa', last4: '1111' } }),
    );
    const said = JSON.stringify(chatBot.read(store.getState()).chatConversation);
    // The last four digits serve as the trace: present if the holder stayed, absent after signing
    // out.
    expect(said.includes('1111')).toBe(!hasLeft);
  },
);
