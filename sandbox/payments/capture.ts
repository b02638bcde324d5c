import { randomUUID } from 'node:crypto';
import type { CaptureAnswer, CapturedPayment, CaptureItem } from '../../src/services/member/paymentCapture';
import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import type { Language } from '../../src/services/member/session';
import { emailOf, isSameEmail } from '../account/books';
import { type Asking, refuse } from '../answering';
import { day, isDay, isoDay } from '../members/days';
import type { DemoMember } from '../members/members';
import { languageOf, ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { PAYMENT_KEYS } from '../moments';
import { planAmongOthers, sendNews, sendWarning } from '../post/news';
import { tellOfHelp } from '../post/tellOfHelp';
import { countTry, minutesLocked, type Person } from '../post/tries';
import { payments as english } from '../texts/en/payments';
import { payments as spanish } from '../texts/es/payments';
import type { Words } from '../words';
import { dollars } from '../writing';
import { monthsPaidWith, mostFrom } from './ahead';
import {
  type Book,
  type BookedMethod,
  type BookedSchedule,
  billFor,
  bookPayment,
  booksFor,
  bookToChange,
  methodIn,
  mustMayPay,
  newConfirmation,
  TRANSFER,
} from './books';
import { isOthersAccount, isOwners, methodsFor, receiptsTo, sendReceipts, tellHolder } from './helpers';
import { accountIn, stopFor } from './plans';

const WORDS: Readonly<Record<'refused' | 'tooMuch' | 'later' | 'looking' | 'busy', Words>> = {
  refused: {
    en: 'Your bank didn’t accept this payment. Nothing was charged. Try another card or account.',
    es: 'Su banco no aceptó este pago. No se cobró nada. Pruebe con otra tarjeta o cuenta.',
  },
  tooMuch: {
    en: 'This is more than you still have to pay for the next twelve months. Nothing was charged.',
    es: 'Es más de lo que le queda por pagar en los próximos doce meses. No se cobró nada.',
  },
  later: {
    en: 'There were too many payments in a short time, so we take no more for now. Nothing was charged. Please try again later.',
    es: 'Hubo demasiados pagos en poco tiempo, así que por ahora no recibimos más. No se cobró nada. Inténtelo más tarde.',
  },
  looking: {
    en: 'Your bank is taking a second look at this payment. You’ll find it in your payment history.',
    es: 'Su banco está revisando este pago. Lo encontrará en su historial de pagos.',
  },
  busy: {
    en: 'We couldn’t reach your bank. Nothing was charged. Please try again.',
    es: 'No pudimos comunicarnos con su banco. No se cobró nada. Inténtelo de nuevo.',
  },
};

const MOST_PLANNED = 12;

/** In milliseconds. */
const SECOND_LOOK = 20_000;

const shared = () => memoryOf({ userId: PAYMENT_KEYS });

interface PaymentKey {
  /** The contracts whose bills can be paid with it. */
  account: string;
  /** The answer to the payment for which it was used. */
  answer?: CaptureAnswer;
}

const keys = () => shared().get('answers', () => new Map<string, PaymentKey>());

const accountOf = (asking: Asking) =>
  booksFor(asking)
    .map(({ contractId }) => contractId)
    .join();

export function newKey(asking: Asking): string {
  const key = randomUUID();
  keys().set(key, { account: accountOf(asking) });
  return key;
}

/**
 * Browsers store keys where the next member can find them. A key therefore only works, and only shows its payment, for
 * those who may pay the same bills.
 */
function keyFor(asking: Asking, idempotencyKey: string): PaymentKey {
  mustMayPay(asking);
  const key = keys().get(idempotencyKey);
  if (key?.account !== accountOf(asking)) throw refuse(400, 'A payment needs a key of its own');
  return key;
}

function methodOf(asking: Asking, book: Book, item: CaptureItem, payer: DemoMember): BookedMethod {
  const method = methodIn(methodsFor(asking, book), item.paymentToken ?? item.paymentMethodId, payer);
  if (!method) throw refuse(400, 'No such card or account');
  return method;
}

/** A busy bank accepts the third attempt. */
function isBusy(key: string) {
  const tries = shared().get('tries', () => new Map<string, number>());
  tries.set(key, (tries.get(key) ?? 0) + 1);
  return (tries.get(key) ?? 0) < 3;
}

/** Refuses impossible payments: in a member's list of payments, one of them would make all bills fail to load. */
export function checkOrder({
  amountToPay,
  nextScheduledDate = '',
}: Pick<ScheduledPayment, 'amountToPay' | 'nextScheduledDate'>) {
  if (typeof amountToPay !== 'number' || !(amountToPay >= 0.01)) throw refuse(400, 'No amount');
  const date = isoDay(nextScheduledDate);
  // Looking for what is still to pay by then takes a moment for each month.
  if (!isDay(date) || date > day({ years: 1 })) throw refuse(400, 'No such day');
}

const isLater = ({ nextScheduledDate }: CaptureItem) => isoDay(nextScheduledDate) > day();

function orderOf(asking: Asking, item: CaptureItem, payer: DemoMember) {
  const book = bookToChange(asking, item.contractId);
  const method = methodOf(asking, book, item, payer);
  if (item.invoiceId && !book.invoices.some(({ id }) => id === item.invoiceId))
    throw refuse(400, 'No such bill');
  const { publishableKey, accountConfigId } = accountIn(book);
  if ((item.publishableKey || publishableKey) !== publishableKey)
    throw refuse(400, 'This key is for another account');
  if ((item.accountConfigId || accountConfigId) !== accountConfigId)
    throw refuse(400, 'This bill is paid to another account');
  checkOrder(item);
  const receiptTo = receiptsTo(item.confirmationEmail ?? item.receiptEmailAddress);
  return { item, book, method, receiptTo, payer };
}

/** Otherwise, somebody could try many stolen cards at once. */
function checkPlanned(orders: readonly ReturnType<typeof orderOf>[]) {
  const later = orders.filter(({ item }) => isLater(item));
  for (const { book } of later) {
    const added = later.filter(other => other.book === book).length;
    if (book.schedules.length + added > MOST_PLANNED) throw refuse(400, 'Too many planned payments');
  }
}

/**
 * Limits refused cards, because thieves use small payments to find out which stolen cards work. Successful payments in
 * between don't reset the count.
 */
const refusalsOf = ({ memberNumber }: DemoMember) => ({
  memberNumber: `refused cards of ${memberNumber}`,
  most: 10,
});

/** For a planned payment that is moved to today, which isn't looked at again. */
export function countRefusals(payer: DemoMember, method?: BookedMethod) {
  const refusals = refusalsOf(payer);
  if (minutesLocked(refusals)) throw refuse(400, 'Too many refused cards');
  if (method?.conduct === 'refuses') countTry(refusals, false);
}

/**
 * Limits payments for somebody else, because each is an email to them and a line in their history, and an invented bank
 * account costs nothing. Their own limit is higher, so that no single stranger can keep a family from paying.
 */
const giftsOf = (payer: DemoMember, { member }: Asking): Person[] =>
  payer === member
    ? []
    : [
        { memberNumber: `payments for others by ${payer.memberNumber}`, most: 10 },
        { memberNumber: `payments by others for ${member.memberNumber}`, most: 50 },
      ];

/** Limits receipts to addresses that the plan doesn't know: small payments could fill a stranger's mailbox. */
function sendReceipt(
  news: 'receipt' | 'paymentOnItsWay',
  payer: DemoMember,
  asking: Asking,
  amount: string,
  to: string,
) {
  const counted: Person = { memberNumber: `receipts for ${payer.memberNumber}`, most: 10 };
  const isKnown = [payer, ownerOf(asking)].some(person => isSameEmail(emailOf(person), to));
  if (!isKnown && minutesLocked(counted)) return;
  if (!isKnown) countTry(counted, false);
  sendNews(asking.member, news, amount, { to });
}

function payItem(
  asking: Asking,
  { item, book, method, receiptTo, payer }: ReturnType<typeof orderOf>,
  idempotencyKey: string,
  language: Language,
): CapturedPayment {
  const { amountToPay, nextScheduledDate } = item;
  const { contract, contractId, premium, schedules } = book;
  const about: CapturedPayment = {
    contractId,
    lastFour: method.lastFour,
    paymentMethodType: method.brand ? 'card' : 'bank account',
    paymentAmount: dollars(amountToPay),
    planNm: contract.planName,
    productType: premium.product,
    // Otherwise, somebody could pay the latest one again and again.
    invoiceId: billFor(book, item.invoiceId),
    scheduledDate: nextScheduledDate,
  };

  const stop = stopFor(book, asking);
  if (stop) return { ...about, message: { en: english, es: spanish }[language][stop], ppxStatusCode: 402 };
  if (amountToPay > mostFrom(payer, asking, book))
    return { ...about, message: WORDS.tooMuch[language], ppxStatusCode: 402 };

  if (isLater(item)) {
    const paymentScheduleId = `S-${randomUUID()}`;
    const confirmationNumber = newConfirmation();
    const { paymentMethodId, lastFour } = method;
    const schedule: BookedSchedule = {
      paymentScheduleId,
      contractId,
      paymentMethodId,
      amountToPay,
      nextScheduledDate,
      apoIndicator: 'N',
      lastFour,
      idempotencyKey,
      confirmationNumber,
      isAwaited: isOthersAccount(payer, ownerOf(asking), book, method),
    };
    sendReceipts(asking, schedule, receiptTo);
    schedules.push(schedule);
    tellOfHelp(asking, 'paymentPlanned');
    tellHolder(asking, method);
    return { ...about, confirmationNumber, schedule: true, paymentScheduleId };
  }
  const [refusals, gifts] = [refusalsOf(payer), giftsOf(payer, asking)];
  if ([refusals, ...gifts].some(minutesLocked))
    return { ...about, message: WORDS.later[language], ppxStatusCode: 402 };
  if (method.conduct === 'refuses') {
    countTry(refusals, false);
    return { ...about, message: WORDS.refused[language], ppxStatusCode: 402 };
  }
  if (method.conduct === 'fails twice' && isBusy(idempotencyKey))
    return { ...about, message: WORDS.busy[language], ppxStatusCode: '500' };

  const isPaid = method.conduct !== 'is looked at';
  const owner = ownerOf(asking);
  // Anybody can enter a bank account that doesn't exist, and the member would then rely on it.
  const isAwaited =
    isOthersAccount(payer, owner, book, method) || (payer !== owner && !isPaid && !isOwners(book, method));
  for (const counted of gifts) countTry(counted, false);
  if (isPaid && receiptTo)
    sendReceipt(isAwaited ? 'paymentOnItsWay' : 'receipt', payer, asking, dollars(amountToPay), receiptTo);
  if (payer !== owner && isOwners(book, method))
    sendWarning(
      owner,
      'paidWithYours',
      [`${payer.firstName} Sample`, dollars(amountToPay)],
      planAmongOthers(owner, book.contract),
    );
  else if (payer !== owner)
    sendWarning(owner, isAwaited ? 'paymentAwaited' : 'paidForYou', about.paymentAmount);
  tellHolder(asking, method);
  const confirmationNumber = isPaid ? newConfirmation() : undefined;
  const months = monthsPaidWith(book, amountToPay);
  bookPayment(book, method, {
    ...months,
    invoiceId: about.invoiceId ?? '',
    status: isPaid && !isAwaited ? 'PAID' : 'PENDING',
    lookedAtUntil: Date.now() + (isAwaited && !method.brand ? TRANSFER : SECOND_LOOK),
    isAwaited,
    isGift: payer !== asking.member,
    amountPaid: amountToPay,
    confirmationNumber,
    idempotencyKey,
  });
  return isPaid
    ? { ...about, ...months, confirmationNumber, id: confirmationNumber, amountPaid: amountToPay }
    : { ...about, message: WORDS.looking[language], ppxStatusCode: 202 };
}

/**
 * Charges each key only once, however often the request arrives. `payer` may pay for somebody else, and gets the
 * messages in `language`.
 */
export function capture(
  asking: Asking,
  items: readonly CaptureItem[] = [],
  { payer = asking.member, language = languageOf(asking) }: { payer?: DemoMember; language?: Language } = {},
): CaptureAnswer {
  const [{ idempotencyKey = '' } = {}] = items;
  const key = keyFor(asking, idempotencyKey);
  if (key.answer) return key.answer;
  // Checks everything before it charges anything, because after a refusal the app sends all of it again.
  const orders = items.map(item => orderOf(asking, item, payer));
  checkPlanned(orders);
  const results = orders.map(order => payItem(asking, order, idempotencyKey, language));
  const answer = { data: { capturePaymentResponseList: results } };
  const mayBeSentAgain = results.length === 1 && results[0]?.ppxStatusCode === '500';
  if (!mayBeSentAgain) key.answer = answer;
  return answer;
}
