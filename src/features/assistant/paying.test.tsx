import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressText, shown, startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { taken } from '../payments/paymentsForTest';
import { openChat, say } from './chatForTest';

beforeEach(behaveWell);

const submit = () => startPress(screen.getAllByText('Submit').at(-1));

/** Pays by card. The card's number doesn't go through the app's own client. */
async function sendCard() {
  await say('pay my bill');
  await pressText('Submit');
  await fireEvent.changeText(await screen.findByLabelText('Name on the card'), 'Ada Sample');
  await fireEvent.changeText(screen.getByLabelText('Card number'), '4111111111111111');
  await fireEvent.changeText(screen.getByLabelText('Expires (MM/YY)'), '1230');
  await fireEvent.changeText(screen.getByLabelText('Security code'), '123');
  await submit();
}

/** Does everything up to pressing the button that pays. */
async function preparePayment(member: string) {
  const app = await openChat(member);
  const toProcessor = jest.spyOn(globalThis, 'fetch').mockImplementation(app.fetch);
  await sendCard();
  await shown(/^Pay \$/);
  toProcessor.mockRestore();
  return app;
}

test('a premium is paid once, though the answer is lost and asked for again', async () => {
  const { asked, store } = await preparePayment('ada');
  expect(JSON.stringify(store.getState())).not.toMatch(/4111 ?1111/);
  orderMisbehaviour({ operation: 'chatBot', status: 502, done: true, once: true });
  await pressText('Pay $412.50');
  await pressText('Ask again');
  await shown(/Your confirmation number/);
  expect(asked.filter(call => call.includes('/tokens/card'))).toHaveLength(1);
  await say('how much do I owe');
  await shown(/\$412\.50 a month, and it is paid/);
});

test('a card that was cancelled while it was checked goes nowhere', async () => {
  const { asked, fetch, hold } = await openChat('ada');
  const toProcessor = jest.spyOn(globalThis, 'fetch').mockImplementation(fetch);
  const answer = hold('POST /card-processor/tokens/card');
  await sendCard();
  await startPress(screen.getAllByText('Cancel').at(-1));
  const said = () => asked.filter(call => call.includes('/chat/conversation')).length;
  const before = said();
  await act(async () => answer());
  toProcessor.mockRestore();
  expect(said()).toBe(before);
});

test('an answer that names nobody has found nobody to pay for', async () => {
  await openChat('ada');
  await say('pay for my wife');
  await fireEvent.changeText(await screen.findByLabelText('Member ID'), 'KX1002');
  await fireEvent.changeText(screen.getByLabelText(/^Birthday|^Date of birth/), '01021990');
  orderMisbehaviour({ operation: 'chatBotMemberValidate', spoilt: 'empty', once: true });
  await submit();
  await shown(/try again/i);
});

test('while the assistant takes a payment, no other page asks for one', async () => {
  const { hold } = await preparePayment('emil');
  const answer = hold('POST /chat/conversation');
  await pressText('Pay $164.90');
  await act(() => NavigationService.replaceWith('home'));
  await shown(/^We’re checking whether/);
  expect(screen.queryByText('Pay now')).toBeNull();
  await act(async () => answer());
  await waitFor(() => expect(screen.queryByText(/^We’re checking whether/)).toBeNull());
  expect(screen.queryByText('Pay now')).toBeNull();
  expect(taken('emil')).toEqual([164.9]);
});

test('the assistant charges nothing for a bill that was paid on another page meanwhile', async () => {
  await preparePayment('emil');
  await act(() => NavigationService.navigate('PaymentsQuickPay'));
  await pressText(/ending in 6789/);
  await pressText('Pay $164.90 today');
  await shown('Your payment arrived');
  await act(() => NavigationService.navigate('chatView'));
  await pressText('Pay $164.90');
  await shown(/I haven’t charged anything/);
  expect(taken('emil')).toEqual([164.9]);
});

test('the assistant takes no card while an earlier payment may have arrived', async () => {
  await openChat('emil');
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', status: 503 });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  await act(() => NavigationService.navigate('PaymentsQuickPay'));
  await pressText(/ending in 6789/);
  await pressText('Pay $164.90 today');
  await screen.findByText('Please don’t pay again');
  await act(() => NavigationService.navigate('chatView'));
  await say('pay my bill');
  await pressText('Submit');
  await shown(/^We’re still checking/);
  expect(screen.queryByLabelText('Name on the card')).toBeNull();
});
