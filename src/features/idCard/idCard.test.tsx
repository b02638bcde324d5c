import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { switchAccount } from '@/member/plan/switchAccount';
import { saveFile } from '@/native/files/files';
import { NavigationService } from '@/navigation/NavigationService';
import { idCardOperations } from '@/services/member/idCard';
import { signOut } from '@/session/signOut';
import { accountOf } from '../../../sandbox/account/books';
import { memberAsks } from '../../../sandbox/askForTest';
import { memberOf } from '../../../sandbox/members/accounts';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { idCard } from './state';

jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('@/native/files/files', () => ({
  saveFile: jest.fn(async () => {}),
  forgetFiles: jest.fn(async () => {}),
}));
const savedFiles = () => jest.mocked(saveFile).mock.calls.map(([file]) => file);
const textOf = (file: object = {}) => Buffer.from(Reflect.get(file, 'base64'), 'base64').toString('latin1');

beforeEach(() => {
  behaveWell();
  jest.mocked(saveFile).mockClear();
});

const openCard = () => act(() => NavigationService.navigate('idCard'));
const goHome = async () => {
  await press(screen.getByLabelText('Back'));
  await pageIs('home');
};
const cardRequests = (asked: readonly string[]) =>
  asked.filter(call => /idCard|virtualIdCard|pcp/i.test(call)).map(call => call.replace(/ for .*/, ''));

async function open(member: string) {
  const app = await signIn(member);
  await openCard();
  return app;
}

test('a member shows their card, its back and the cards of their family, and asks for them once', async () => {
  const { asked } = await open('ada');
  await shown('KX1001');
  for (const text of ['70420', '990011', '$20', '1-800-555-0100']) await shown(text);
  await shown(/^Prices are for care in the network/);
  await pressText('Show back');
  await shown('Dr. Nadia Brandt');
  await shown('$6,000');
  await shown(/Pharmacists: 1-800-555-0120/);

  await shown('Send me a new card by mail');
  await press(screen.getByRole('tab', { name: /^Cleo/ }));
  expect(screen.queryByText('Send me a new card by mail')).toBeNull();
  await pressText('Show back');
  await shown('Dr. Lucía Ferrer');

  await goHome();
  asked.length = 0;
  await openCard();
  expect(screen.getByText('KX1001')).toBeOnTheScreen();
  expect(cardRequests(asked)).toEqual([]);
});

test('the card comes by itself after signing in, and opens when nothing answers any more', async () => {
  const { store } = await signIn('ada');
  await waitFor(() => expect(idCard.read(store.getState()).idCards).not.toBeNull());
  orderMisbehaviour({ operation: '*', status: 503 });
  await openCard();
  await shown('KX1001');
}, 30_000);

test('nobody finds the card of somebody else, or of another plan', async () => {
  const { store } = await openApp();
  await enter(store, 'dina');
  await pressText('Sample Retiree Plan');
  await pageIs('home');
  await openCard();
  await shown('KX1014');
  // Large groups negotiate their own prices.
  expect(screen.queryByText(/^Prices are for care/)).toBeNull();
  await pressText('Show back');
  await shown('Show front');
  await act(switchAccount);
  await pressText('Sample Dental');
  await pageIs('home');
  await openCard();
  expect(screen.queryByText('KX1014')).toBeNull();
  await shown('KX1024');
  expect(screen.queryByText('Show back')).toBeNull();

  await act(() => signOut(store.dispatch));
  await pageIs('login');
  expect(idCard.read(store.getState())).toEqual(idCard.initialState);
});

test('a card by mail is confirmed once, and a second one is refused with the days to wait', async () => {
  const { store } = await open('ada');
  await pressText('Send me a new card by mail');
  await shown('12 Harbor Street Linden, KX 90012');
  await pressText('Send the card');
  await shown('Your new card is on its way');
  await pressText('OK');

  await goHome();
  await openCard();
  await shown('KX1001');
  expect(idCard.read(store.getState()).idCardByMail).not.toBeNull();
  expect(screen.queryByText('Your new card is on its way')).toBeNull();

  // Another device may have changed the address in the meantime.
  const ada = memberOf('ada');
  for (const address of ada ? accountOf(ada).addresses : []) address.addressLine1 = '14 Harbor Street';
  await pressText('Send me a new card by mail');
  await shown('14 Harbor Street Linden, KX 90012');
  await pressText('Send the card');
  await shown('Days until you can order another card: 14');
});

test('who wants the card elsewhere finds the form for a new address open', async () => {
  await open('ada');
  await pressText('Send me a new card by mail');
  await pressText('Change my address');
  expect(await screen.findByLabelText('Street address')).toBeOnTheScreen();
});

test('a card from the older page goes where the member’s mail goes', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('idCard', { layout: 'frog', screen: 'idCard' }));
  await pressText('Send me a new card by mail');
  await shown('12 Harbor Street Linden, KX 90012');
});

test('an order that is closed while it is sent, and sent again, brings one card', async () => {
  const { asked, hold } = await open('ada');
  await pressText('Send me a new card by mail');
  const answer = hold('POST /documents/idCardByMail');
  const send = await shown('Send the card');
  await fireEvent.press(send);
  await pressText('Close');
  await pressText('Send me a new card by mail');
  await pressText('Send the card');
  await act(async () => answer());
  await shown('Your new card is on its way');
  expect(cardRequests(asked).filter(call => call.includes('idCardByMail'))).toHaveLength(1);
});

test('an order whose answer is lost is not called a failure, and can be sent again without a second card', async () => {
  await open('ada');
  orderMisbehaviour({ operation: 'getIdCardByMail', done: true, status: 504, once: true });
  for (const end of ['We can’t tell yet whether your card is ordered', 'Your new card is on its way']) {
    await pressText('Send me a new card by mail');
    await pressText('Send the card');
    await shown(end);
    await pressText('OK');
  }
});

test('after a lost answer nobody reads that a card comes to an address that it doesn’t go to', async () => {
  await open('ada');
  orderMisbehaviour({ operation: 'getIdCardByMail', done: true, status: 504, once: true });
  const order = async () => {
    await pressText('Send me a new card by mail');
    await pressText('Send the card');
  };
  await order();
  await pressText('OK');
  const ada = memberOf('ada');
  for (const address of ada ? accountOf(ada).addresses : []) address.addressLine1 = '16 Harbor Street';
  await order();
  await shown('Days until you can order another card: 14');
});

test('after a lost answer, a card that another device has ordered meanwhile is told with the days to wait', async () => {
  await open('ada');
  orderMisbehaviour({ operation: 'getIdCardByMail', status: 504, once: true });
  const order = async () => {
    await pressText('Send me a new card by mail');
    await pressText('Send the card');
  };
  await order();
  await pressText('OK');
  await memberAsks('ada')(idCardOperations.getIdCardByMail, { AddressLine1: '12 Harbor Street' });
  await order();
  await shown('Days until you can order another card: 14');
});

test('a link can ask for the card alone, or for the ways to one on paper', async () => {
  const { asked } = await signIn('ada');
  await waitFor(() => expect(cardRequests(asked)).toContain('POST /documents/virtualIdCard'));
  const askedAhead = asked.length;
  await act(() => NavigationService.navigate('idCard', { enableCard: false }));
  await shown('Share or print as PDF');
  await shown('Send me a new card by mail');
  expect(screen.queryByText('KX1001')).toBeNull();
  const askedByPage = cardRequests(asked.slice(askedAhead));
  expect(askedByPage.filter(call => /idCards|virtualIdCard/.test(call))).toEqual([]);
});

test('a link can leave out what the card says about its prices', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('idCard', { enableDisclaimers: false }));
  await shown('$20');
  expect(screen.queryByText(/^Prices are for care/)).toBeNull();
});

test('the cards of a family are one document, loaded once, to save and to hand on', async () => {
  const { asked } = await open('ada');
  await press(await screen.findByRole('tab', { name: /^Cleo/ }));
  await pressText('Share or print as PDF');
  await pressText('Save');
  await pressText('Share or print');
  expect(savedFiles()).toMatchObject([
    { title: 'IdCard', extension: 'pdf' },
    { title: 'IdCard', share: true },
  ]);
  const text = textOf(savedFiles()[0]);
  expect(text).toMatch(/^%PDF-/);
  for (const name of ['Ada Sample', 'Ben Sample', 'KX1001']) expect(text).toContain(name);

  await press(screen.getByLabelText('Back'));
  expect(screen.getByRole('tab', { name: /^Cleo/ })).toBeSelected();
  await pressText('Share or print as PDF');
  await shown('Save');
  expect(cardRequests(asked).filter(call => call.includes('idCardBytes'))).toHaveLength(1);
});

/** Replaces the phone's native module for the wallet. */
const systemHas = (module: string, functions: object) =>
  Object.assign(globalThis.expo.modules as object, { [module]: functions });

async function agreeToWallet() {
  await pressText('Add to wallet');
  const [layoutMeasurement, contentOffset, contentSize] = [{ height: 200 }, { y: 0 }, { height: 100 }];
  const readToTheEnd = { nativeEvent: { layoutMeasurement, contentOffset, contentSize } };
  await fireEvent.scroll(await shown(/^Whoever can open the wallet/), readToTheEnd);
  await pressText('Agree');
}

test('a card goes into the wallet once the member has agreed to the terms', async () => {
  const savePass = jest.fn(async (_pass: string) => true);
  systemHas('PassModule', { canSavePass: async () => true, savePass });
  await open('ada');
  await pressText('Add to wallet');
  await pressText('Disagree');
  expect(savePass).not.toHaveBeenCalled();
  await agreeToWallet();
  await waitFor(() => expect(savePass).toHaveBeenCalled());
  expect(textOf({ base64: savePass.mock.lastCall?.[0] })).toContain('"value":"Ada Sample"');
  await shown('Your card is in the wallet');
  await pressText('OK');

  savePass.mockRejectedValue(new Error('The wallet can’t read this pass'));
  await agreeToWallet();
  await shown('Your card is not in the wallet');
});

test('an Android’s wallet takes the card itself, if the plan has an account there', async () => {
  const saveIdCard = jest.fn(async (_card: string) => true);
  systemHas('PassModule', { canSavePass: async () => false });
  systemHas('WalletModule', { canSaveIdCard: async () => true, saveIdCard });
  await open('ada');
  await shown('KX1001');
  expect(screen.queryByText('Add to wallet')).toBeNull();

  const account = { EXPO_PUBLIC_WALLET_ACCOUNT: 'cards@plan.example', EXPO_PUBLIC_WALLET_ISSUER: '338' };
  Object.assign(process.env, account);
  await goHome();
  await openCard();
  await agreeToWallet();
  await waitFor(() => expect(saveIdCard).toHaveBeenCalled());
  const { genericObjects } = JSON.parse(saveIdCard.mock.lastCall?.[0] ?? '').payload;
  expect(genericObjects).toMatchObject([
    { id: '338.KX1001.Ada_wSample.Sample_wHMO', header: { defaultValue: { value: 'Ada Sample' } } },
  ]);
});

test('who may only look at a plan sees its card, but orders none, also while its rules are missing', async () => {
  orderMisbehaviour({ operation: 'getInit', status: 500 });
  await open('fay');
  await shown('Bea Sample');
  await shown('Share or print as PDF');
  await waitFor(() => expect(screen.queryByText('Send me a new card by mail')).toBeNull());
});

test('the card of a plan that has ended says so, and can be neither ordered nor put into the wallet', async () => {
  systemHas('PassModule', { canSavePass: async () => true });
  const { store } = await openApp();
  await enter(store, 'gus');
  await pressText(/^Ended /);
  await pageIs('home');
  expect(screen.queryByText('For your health')).toBeNull();
  await openCard();
  await shown('KX1007');
  await shown('Share or print as PDF');
  expect(screen.getByText(/^This plan ended on /)).toBeOnTheScreen();
  expect(screen.queryByText('Add to wallet')).toBeNull();
  expect(screen.queryByText('Send me a new card by mail')).toBeNull();
});

test.each([
  ['nothing', { status: 204 }, 'Try again'],
  ['a refusal', { status: 451 }, 'You can’t see this'],
  ['an error', { status: 500 }, 'Are you at a counter? Your member ID is KX1001.'],
  ['a slow answer', { slow: 6000 }, 'The connection is slow. Your card is on its way.'],
])('%s in place of the cards has words of its own', async (_name, misbehaviour, words) => {
  orderMisbehaviour({ operation: 'getIdCard', ...misbehaviour });
  await open('ada');
  await shown(words);
});

test('a card comes when it is asked for again, whatever fails beside it', async () => {
  orderMisbehaviour({ operation: 'getIdCard', status: 500 });
  await open('ada');
  await shown('Try again');
  behaveWell();
  for (const operation of ['getInit', 'getVirtualCard', 'getHMO'])
    orderMisbehaviour({ operation, status: 500 });
  await pressText('Try again');
  await shown('KX1001');
});
