/** @jest-environment node */
import { paymentScheduleOperations } from '../../src/services/older/payments';
import { emailOf } from '../account/books';
import { memberAsks } from '../askForTest';
import { checkToken, tokenFor } from '../identity/tokens';
import { day } from '../members/days';
import { members } from '../members/members';
import { giveRight } from '../members/openPlan';
import { forgetAll } from '../memory';
import { postOf } from '../post/post';
import { createSandbox } from '../sandbox';
import type { Conduct } from './premiums';
import { keepToken } from './processor';

/**
 * Requests pass through the whole sandbox here, with tokens and status codes, instead of calling
 * single operations.
 */
const { fetch } = createSandbox(checkToken);

/**
 * Any body, even an empty object, makes the request a POST. Without one it is a GET.
 */
const ask = (member: string, path: string, body?: object, service = '/member/payments') =>
  fetch(
    new Request(`http://sandbox${service}${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${tokenFor(member)}`, 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    }),
  );
const read = async (...question: Parameters<typeof ask>) => (await (await ask(...question)).json()).data;

const owed = async (member: string) => (await read(member, '/balances', {})).totalBalanceAmtDue;
const keyFor = async (member: string) => (await read(member, '/key')).idempotencyKey;
/**
 * The day is written like 01/31/2027. The item is spread last, so a test can replace any field,
 * the key included.
 */
const payment = (idempotencyKey: string, item: object = {}) => ({
  quickPayData: [
    {
      contractId: 'C1001',
      amountToPay: 12.5,
      nextScheduledDate: new Date().toLocaleDateString('en-US', {
        year: 'numeric',
        month: '2-digit',
        day: '2-digit',
      }),
      paymentMethodId: 'pm_C1001_1',
      idempotencyKey,
      ...item,
    },
  ],
});

afterEach(forgetAll);

test('a key moves money once, and whoever looks at the contract sees it', async () => {
  await ask('gus', '/usercontext', { selectedPlanContractNumber: 'C1001' }, '/interstitial/v1');
  // Built once, so that all three requests carry the same key. They start together, before any of
  // them has an answer.
  const capture = payment(await keyFor('gus'), { confirmationEmail: 'gus@home.example' });
  const answers = await Promise.all([1, 2, 3].map(() => read('gus', '/capture', capture)));
  expect(new Set(answers.map(answer => JSON.stringify(answer))).size).toBe(1);
  // 412.50 less 12.50 is 400. Had each request moved money, 375 would be left. Both see the same
  // balance, as it belongs to the contract.
  expect([await owed('ada'), await owed('gus')]).toEqual([400, 400]);
  const title = 'A payment of $12.50 has arrived';
  const [heard, ada] = ['gus', 'ada'].map(userId => {
    const member = members.find(other => other.userId === userId);
    return member && postOf(member);
  });
  // Gus gets the receipt at the address he entered. Ada hears of it at her own, because he paid
  // with her card.
  expect(heard).toMatchObject([{ way: 'email', to: 'gus@home.example', title }]);
  expect(ada).toMatchObject([
    {
      to: 'ada@example.com',
      title: 'Gus Sample made a payment of $12.50 with your card or account',
    },
  ]);
  // A second key is needed, since the first would only bring back the earlier answer.
  const later = payment(await keyFor('gus'), { nextScheduledDate: day({ months: 1 }) });
  await read('gus', '/capture', later);
  expect(postOf({ memberNumber: 'KX1001' })[0]?.title).toBe('Gus Sample scheduled a payment for you');
});

// Twelve payments are made each time. A stranger's address gets ten messages, the member's own
// gets all twelve, and its capitals show that case doesn't matter when addresses are compared.
test.each([
  ['a stranger’s', 'a@b.example', 10],
  ['the member’s own', members.map(emailOf)[0]?.toUpperCase() ?? '', 12],
])('small payments can’t fill every mailbox: %s', async (_whose, address, most) => {
  for (let times = 0; times < 12; times++)
    await ask(
      'ada',
      '/capture',
      payment(await keyFor('ada'), { amountToPay: 0.01, confirmationEmail: address }),
    );
  expect(postOf({ memberNumber: 'KX1001' }).filter(({ to }) => to === address)).toHaveLength(most);
});

// The orders are functions because a key can only be fetched while the test runs. A table of
// finished orders would need the keys before that.
test.each([
  ['without a key', 'ada', async () => payment(''), 400],
  ['with a key of its own making', 'ada', async () => payment('mine'), 400],
  ['for somebody else', 'bea', async () => payment(await keyFor('bea')), 403],
  [
    'by somebody who may only look',
    'fay',
    async () => payment(await keyFor('fay'), { contractId: 'C1002' }),
    451,
  ],
  [
    'of another plan’s bill',
    'ada',
    async () => payment(await keyFor('ada'), { invoiceId: 'I-1004-2701' }),
    400,
  ],
  ['of less than nothing', 'ada', async () => payment(await keyFor('ada'), { amountToPay: -5 }), 400],
  [
    'with a receipt for several people',
    'ada',
    async () => payment(await keyFor('ada'), { confirmationEmail: 'a@home.example, b@home.example' }),
    400,
  ],
  [
    'where another beside it can’t be made',
    'ada',
    async () => {
      const {
        quickPayData: [first],
      } = payment(await keyFor('ada'));
      // The first item is fine by itself, the second names a method that doesn't exist. The
      // unchanged balance proves that the good one wasn't paid before the other failed.
      return { quickPayData: [first, { ...first, paymentMethodId: 'gone' }] };
    },
    400,
  ],
])('takes no payment %s', async (_why, member, capture, status) => {
  const before = await owed(member);
  expect((await ask(member, '/capture', await capture())).status).toBe(status);
  expect(await owed(member)).toBe(before);
});

test('a payment for today is made today, however its day is written, or its card would be tried without a limit', async () => {
  // This day is written in another form than the one payment() uses. An amount paid in the answer
  // shows that the order wasn't just scheduled.
  const capture = payment(await keyFor('ada'), { nextScheduledDate: day() });
  const { capturePaymentResponseList: made } = await read('ada', '/capture', capture);
  expect(made).toMatchObject([{ amountPaid: 12.5 }]);
});

test('a helper sees all bills of the member, also those of the dental plan', async () => {
  const [lou, dina] = ['lou', 'dina'].map(userId => members.find(member => member.userId === userId));
  if (lou && dina) giveRight(lou, dina, 'edit');
  // Lou opens only one contract of Dina's, yet the balance has to be the same total that she sees.
  await ask('lou', '/usercontext', { selectedPlanContractNumber: 'C1004' }, '/interstitial/v1');
  expect(await owed('lou')).toBe(await owed('dina'));
});

test('no slip of the finger takes more than the next twelve months cost', async () => {
  const pay = async (amountToPay: number, months = 0) => {
    const order = { amountToPay, nextScheduledDate: day({ months }) };
    const { capturePaymentResponseList: made } = await read(
      'ada',
      '/capture',
      payment(await keyFor('ada'), order),
    );
    return Boolean(made[0].confirmationNumber);
  };
  // A hundred times the bill of 412.50, as if the decimal point were missing. It is refused for
  // today and for next month alike.
  expect([await pay(41_250), await pay(41_250, 1)]).toEqual([false, false]);
  // Her bill and eleven months, of which she schedules one.
  expect([await pay(412.5 * 11), await pay(412.5, 1)]).toEqual([true, true]);
  // So far 4,537.50 is paid and 412.50 planned. Another 412.50 still fits and brings the total to
  // 5,362.50, while one cent more is refused. The refused amount goes first, as nothing would be
  // left after the other.
  expect([await pay(412.51), await pay(412.5)]).toEqual([false, true]);
});

test('with too many planned payments, the one for today beside another isn’t made either', async () => {
  const later = { nextScheduledDate: day({ months: 1 }) };
  // Twelve payments of 12.50 come to 150, far below what a year costs. It is their number that
  // leaves no room for another.
  for (let planned = 0; planned < 12; planned++)
    await ask('ada', '/capture', payment(await keyFor('ada'), later));
  const before = await owed('ada');
  const { quickPayData } = payment(await keyFor('ada'));
  // Today's payment stands before the planned one in the same order. It must not be made before
  // the second is found to be one too many.
  const both = { quickPayData: quickPayData.flatMap(item => [item, { ...item, ...later }]) };
  expect((await ask('ada', '/capture', both)).status).toBe(400);
  expect(await owed('ada')).toBe(before);
});

test('no order that makes no sense shuts a member out of their bills', async () => {
  // In turn: no date, a day that February doesn't have, a day far too late, and an amount that
  // isn't a number.
  const orders = [
    { nextScheduledDate: 'x' },
    { nextScheduledDate: '02/31/2027' },
    { nextScheduledDate: '12/31/9999' },
    { amountToPay: 'x' },
  ];
  for (const order of orders) {
    const autopay = { contractId: 'C1001', paymentScheduleId: 'S-C1001', ...order };
    expect((await memberAsks('ada')(paymentScheduleOperations.updateScheduledPayment, autopay)).status).toBe(
      400,
    );
  }
  // The balance can still be worked out, so none of the refused values got into the schedule.
  expect(await owed('ada')).toBe(412.5);
});

test('nobody finds out which of many stolen cards are good', async () => {
  const pay = async (conduct?: Conduct) => {
    const paymentToken = keepToken({ brand: 'Visa', lastFour: '4242', conduct });
    await ask('ada', '/capture', payment(await keyFor('ada'), { amountToPay: 1, paymentToken }));
    return owed('ada');
  };
  // Nine refusals, one short of the limit.
  for (let card = 1; card < 10; card++) await pay('refuses');
  // The good card still pays its 1 and leaves 411.50. The next refusal is the tenth, and after it
  // even a good card is turned down. A success in between doesn't start the count again.
  expect([await pay(), await pay('refuses'), await pay()]).toEqual([411.5, 411.5, 411.5]);
});

test('a card that has paid for somebody else pays nothing more for them', async () => {
  await ask('gus', '/usercontext', { selectedPlanContractNumber: 'C1001' }, '/interstitial/v1');
  const paymentToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  const pay = async (member: string) =>
    ask(member, '/capture', payment(await keyFor(member), { paymentToken }));
  // The token stays with Gus, who used it first. Ada can't pay with it, but he can again.
  expect([(await pay('gus')).status, (await pay('ada')).status, (await pay('gus')).status]).toEqual([
    200, 400, 200,
  ]);
  // Saving the card first is no way round this for Ada either.
  expect((await ask('ada', '/methods', { contractId: 'C1001', paymentToken })).status).toBe(400);
});

test.each([
  ['ada', 412.5],
  ['bea', 27.4],
  ['carl', 0],
  ['dina', 96],
  ['emil', 164.9],
  ['hope', 0],
])('%s owes %d at first', async (member, amount) => {
  expect(await owed(member)).toBe(amount);
});
