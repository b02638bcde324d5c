import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { createStore } from '@/app/store';
import { login } from '@/session/login';
import { makeMemberSend } from '@/session/send';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { tokenFor } from '@/session/tokens';
import { ask } from '@/slices/flowMiddleware';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { cardProcessor } from './cardProcessor';
import { methodsOf, oneTimeMethod } from './rules/methods';
import { payment } from './state';

const card = { name: 'Bea Sample', expiry: '12/49', securityCode: '987', isKept: true, isPreferred: false };
const account = {
  accountHolder: 'Bea Sample',
  accountNumber: '5566778899',
  routingNumber: '123456789',
  isKept: true,
  isPreferred: false,
};
const NUMBER = '4111 1111 1111 1111';

/** Records all requests as they leave the app. */
function listen() {
  const backEnd = startBackEnd();
  const sent: { address: string; text: string }[] = [];
  const fetch: typeof globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const text = JSON.stringify([...request.headers]) + (await request.clone().text());
    sent.push({ address: request.url, text });
    return backEnd.fetch(request);
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetch);
  return { send: makeMemberSend({ fetch }), sent };
}

beforeEach(forgetAll);
afterEach(() => {
  behaveWell();
  jest.restoreAllMocks();
});

test.each([
  ['4000 0000 0000 0341', '12/49', 'expired_card'],
  [NUMBER, '01/20', 'expired_card'],
  ['4111 1111 1111 1112', '12/49', 'incorrect_number'],
])('the processor refuses %s, %s', async (number, expiry, code) => {
  listen();
  expect(await cardProcessor.createCardToken({ ...card, number, expiry }, 'pk')).toEqual({ code });
});

test('a processor that does not answer well gives neither a token nor a reason', async () => {
  listen();
  for (const fault of [{ status: 500 }, { broken: true }]) {
    orderMisbehaviour({ operation: 'createCardToken', ...fault });
    const answer = await cardProcessor.createCardToken({ ...card, number: NUMBER }, 'pk');
    expect(answer).not.toHaveProperty('token');
    expect(answer).toEqual({});
  }
});

test('numbers go to the card processor and nowhere else, and what is saved has no number', async () => {
  const { sent, send } = listen();
  const store = createStore(send);
  const logged = jest.spyOn(console, 'log');
  await storeAccessAndRefreshToken(tokensOf('bea'), store.dispatch, store.getState());
  await store.dispatch(login.actions.requestUserInterstitial());
  const cardAnswer = await cardProcessor.createCardToken({ ...card, number: NUMBER }, 'pk');
  const bankAnswer = await cardProcessor.createBankToken(account, 'pk');
  if (!('token' in cardAnswer) || !('token' in bankAnswer)) throw new Error('No token');
  const save = (paymentToken: string, addBank: boolean) =>
    ask(store, payment.actions.savePaymentMethodRequest({ paymentToken, addBank, contractId: 'C1002' }));
  store.dispatch(payment.actions.tempStripeToken([oneTimeMethod(cardAnswer.token)]));
  await save(cardAnswer.token.id, false);
  await save(bankAnswer.token.id, true);
  await ask(store, payment.actions.paymentMethodsRequest({}));
  const { paymentMethodsData, tempValue } = payment.read(store.getState());
  expect(tempValue).toBe('Valid');
  expect(methodsOf(paymentMethodsData, 'C1002').map(({ lastFour }) => lastFour)).toEqual([
    '0016',
    '0127',
    '1111',
    '8899',
  ]);
  const told = sent.filter(({ text }) => /41111111|5566778899/.test(text));
  expect(told.map(({ address }) => new URL(address).pathname)).toEqual([
    '/card-processor/tokens/card',
    '/card-processor/tokens/bankAccount',
  ]);
  expect(told.map(({ text }) => text).join()).not.toMatch(/authorization/i);
  expect(tokenFor('cardProcessor')).toBeUndefined();
  const kept = JSON.stringify([store.getState(), logged.mock.calls]);
  for (const secret of ['41111111', '5566778899', '123456789', '987"']) expect(kept).not.toContain(secret);
});

test('a method that is there already is not called saved', async () => {
  const { send } = listen();
  const store = createStore(send);
  await storeAccessAndRefreshToken(tokensOf('ada'), store.dispatch, store.getState());
  store.dispatch(payment.actions.clearAll());
  const answer = await cardProcessor.createCardToken({ ...card, number: NUMBER }, 'pk');
  const paymentToken = 'token' in answer ? answer.token.id : '';
  await ask(
    store,
    payment.actions.savePaymentMethodRequest({ paymentToken, addBank: false, contractId: 'C1001' }),
  );
  const { tempValue, savedPaymentMethodData } = payment.read(store.getState());
  expect(tempValue).toBeNull();
  expect(savedPaymentMethodData?.data.message).toBe('PaymentMethod Already Exist');
});
