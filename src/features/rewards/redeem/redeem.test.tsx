import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, shown } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import { rewardsOperations } from '@/services/member/rewards';
import { accountOf } from '../../../../sandbox/account/books';
import { memberAsks } from '../../../../sandbox/askForTest';
import { members } from '../../../../sandbox/members/members';
import { forgetAll, memoryOf } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { postOf } from '../../../../sandbox/post/post';
import { rewardsOf } from '../../../../sandbox/rewards/books';
import { openRewards } from '../rewardsForTest';

beforeEach(behaveWell);

const memberNamed = (userId: string) => {
  const member = members.find(one => one.userId === userId);
  if (!member) throw new Error(`Nobody is ${userId}`);
  return member;
};
/** The amounts in cents that the plan has sent to the gift card, latest first. */
const redeemedOf = (userId: string) => {
  const member = memberNamed(userId);
  return rewardsOf({ member, memory: memoryOf(member) }).redeemed.map(({ cents }) => cents);
};
const cardsFor = (userId: string) =>
  postOf(memberNamed(userId)).filter(({ title }) => title === 'Your gift card');
const orders = (asked: readonly string[]) =>
  asked.filter(call => call.startsWith('POST /rewardsvc/redemption'));

const redeemElsewhere = (userId: string) =>
  memberAsks(userId)<{ redeemGiftCard: true }, unknown>(rewardsOperations.rewardsRedemption, {
    redeemGiftCard: true,
  });

const open = (member: string) => openRewards(member, '/rewardsRedemption');
const EARLIER = [25_00, 15_00];

test('a first card goes out once, to the address above the button, with the amount on it', async () => {
  const { asked } = await open('dina');
  await shown('Dina Sample 12 Harbor Street Linden, NX 80410');
  const button = await shown('Order a card with $100.00');
  await act(async () => {
    await fireEvent.press(button);
    await fireEvent.press(button);
  });
  await shown('Your card is on its way');
  await shown('$100.00');
  await shown(/^Dina Sample 12 Harbor Street/);
  expect(orders(asked)).toHaveLength(1);
  expect(redeemedOf('dina')).toEqual([100_00]);
  expect(cardsFor('dina')).toMatchObject([{ to: '12 Harbor Street, Linden, NX 80410' }]);

  await pressText('Back to rewards');
  await shown(/^\$100\.00 is on its way to your gift card/);
});

test.each([
  ['comes as a failure', { status: 500 }],
  ['is cut off', { broken: true }],
  ['says nothing', { spoilt: 'empty' as const }],
])('an order whose answer %s is done once, and told as done', async (_how, fault) => {
  const { asked } = await open('ada');
  orderMisbehaviour({ operation: 'rewardsRedemption', done: true, ...fault });
  await pressText('Put $25.00 on the card');
  await shown('Your rewards are going on your card');
  await shown('$25.00');
  expect(orders(asked)).toHaveLength(1);
  expect(redeemedOf('ada')).toEqual([25_00, ...EARLIER]);
});

test('an order that the plan has confirmed is done, and not offered again before the plan has booked it', async () => {
  const { refuse } = await open('ada');
  refuse('POST /rewardsvc/redemption', 200, { data: { message: 'redeemed' } });
  await pressText('Put $25.00 on the card');
  await shown('Your rewards are going on your card');
  await pressText('Back to rewards');
  await shown(/^\$25\.00 is on its way to your gift card/);
  await pressText('See your gift card');
  await shown('Your rewards are going on your card');
  expect(screen.queryByText('Put $25.00 on the card')).toBeNull();
});

test('who can’t learn whether it worked is told so, and the next press finds out instead of ordering again', async () => {
  const { asked } = await open('ada');
  const button = await shown('Put $25.00 on the card');
  orderMisbehaviour({ operation: 'rewardsRedemption', done: true, status: 500 });
  orderMisbehaviour({ operation: 'postNewRewards', status: 500, after: 1 });
  await press(button);
  await shown(/^We don’t know yet whether this worked/);
  behaveWell();
  await pressText('Put $25.00 on the card');
  await shown('Your rewards are going on your card');
  expect(orders(asked)).toHaveLength(1);
  expect(redeemedOf('ada')).toEqual([25_00, ...EARLIER]);
});

test('nothing is claimed of an order that was refused, and it can be tried again', async () => {
  await open('ada');
  orderMisbehaviour({ operation: 'rewardsRedemption', status: 400, once: true });
  await pressText('Put $25.00 on the card');
  await shown(/^We couldn’t redeem your rewards/);
  expect(redeemedOf('ada')).toEqual(EARLIER);
  await pressText('Put $25.00 on the card');
  await shown('Your rewards are going on your card');
  expect(redeemedOf('ada')).toEqual([25_00, ...EARLIER]);
});

test('what another tab has redeemed is not redeemed again', async () => {
  const { asked } = await open('ada');
  const button = await shown('Put $25.00 on the card');
  await redeemElsewhere('ada');
  await press(button);
  await shown('Your rewards are going on your card');
  expect(orders(asked)).toHaveLength(0);
  expect(redeemedOf('ada')).toEqual([25_00, ...EARLIER]);
});

test('an address that has changed meanwhile is read before anything goes to it', async () => {
  await open('dina');
  const button = await shown('Order a card with $100.00');
  // Her employer tells the plan where she lives.
  accountOf(memberNamed('dina')).addresses.unshift({
    type: 'mailingAddress',
    addressLine1: '9 Mill Lane',
    city: 'Linden',
    state: 'KX',
    postalCode: '90012',
  });
  await press(button);
  await shown(/^Something has changed/);
  expect(redeemedOf('dina')).toEqual([]);
  await shown(/9 Mill Lane/);
  await press(button);
  await shown('Your card is on its way');
  expect(cardsFor('dina')).toMatchObject([{ to: '9 Mill Lane, Linden, KX 90012' }]);
});

test('who acts for Ada redeems her rewards, which stay hers, and not what her husband has just earned', async () => {
  holdClock('12-20');
  await open('gus');
  await shown('Put Ada’s rewards on a gift card');
  await shown(/^Ada Sample 12 Harbor Street/);
  await pressText('Put $20.00 on the card');
  await shown('Ada’s rewards are going on the card');
  expect(redeemedOf('ada')).toEqual([20_00, ...EARLIER]);
});

test('who may only look redeems nothing', async () => {
  forgetAll();
  const before = redeemedOf('bea');
  const { status } = await redeemElsewhere('fay');
  expect(status).toBe(451);
  expect(redeemedOf('bea')).toEqual(before);
});

test.each([
  ['emil', /^You have \$4\.00 to redeem/],
  ['ivo', /^Join the rewards program first/],
  ['hope', 'Su tarjeta va en camino'],
])('%s finds no button that does nothing', async (member, text) => {
  await open(member);
  await shown(text);
  await press(await screen.findByRole('button', { name: /^(Back to rewards|Volver a recompensas)$/ }));
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
});

test('the address is changed where the card is ordered', async () => {
  await open('ada');
  await press(await screen.findByLabelText('Change address'));
  await shown('This is where we send mail, your gift card too.');
  await shown(/^12 Harbor Street/);
});

test('the card’s keeper is announced before their page opens', async () => {
  await open('ada');
  await pressText('Lost your card?');
  await pressText('Yes, open the page');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'WebViewPage',
    params: { responseURL: expect.stringMatching(/wex/) },
  });
});
