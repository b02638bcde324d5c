import type { PaymentTransaction, ScheduledPayment } from '../../src/services/member/paymentHistory';
import type { PaymentMethodRecord } from '../../src/services/member/payments';
import type { Contract } from '../../src/services/member/session';
import { type Asking, refuse } from '../answering';
import { company } from '../members/brandOf';
import { day, isoDay, writtenDay } from '../members/days';
import { type DemoMember, members } from '../members/members';
import { contractOf, delegationsOf, mayChange, openDelegation } from '../members/openPlan';
import { memoryOf } from '../memory';
import { type Invoice, invoicesOf } from './invoices';
import { accountOf, type Conduct, type DemoMethod, PREMIUMS, type Premium } from './premiums';
import { methodBehind } from './processor';

export interface BookedMethod extends PaymentMethodRecord {
  conduct: Conduct;
}

interface BookedPayment extends PaymentTransaction {
  invoiceId: string;
  amountPaid: number;
  status: 'PAID' | 'PENDING' | 'FAILED';
  /** When the bank will have decided. */
  lookedAtUntil?: number;
  /** It doesn't count before. */
  isAwaited?: boolean;
  /** Whether somebody has paid who has no right to this plan. */
  isGift?: boolean;
}

export type BookedSchedule = ScheduledPayment & Pick<BookedPayment, 'confirmationNumber' | 'isAwaited'>;

/** In milliseconds, for money from a bank account. */
export const TRANSFER = 3 * 24 * 60 * 60_000;

/** The bills and payments of one contract, for reading. They are the same for everybody who may pay. */
export interface Book {
  readonly contractId: string;
  readonly contract: Contract;
  readonly premium: Premium;
  readonly invoices: readonly Invoice[];
  readonly methods: readonly Readonly<BookedMethod>[];
  /** Latest first. */
  readonly payments: readonly Readonly<BookedPayment>[];
  readonly schedules: readonly Readonly<BookedSchedule>[];
}

/** The same for writing. It only comes from `booksToChange`, which checks that somebody may pay. */
export interface BookToChange extends Book {
  premium: Premium;
  methods: BookedMethod[];
  payments: BookedPayment[];
  schedules: BookedSchedule[];
}

const methodOf = (contractId: string, method: DemoMethod, position: number): BookedMethod => ({
  conduct: 'pays',
  ...method,
  paymentMethodId: `pm_${contractId}_${position + 1}`,
  paymentMethodDisplayName: `${method.brand ?? method.bankName} - ${method.lastFour}`,
  paymentMethod: method.brand ?? method.bankName,
  priority: position === 0,
});

let confirmations = 700_000;
export const newConfirmation = () => `${company.replace(/[^A-Z]/g, '')}${++confirmations}`;

/** The details of the payment method that are shown with a payment. */
export const shownOf = ({ conduct: _conduct, priority: _priority, ...method }: BookedMethod) => method;

function contractNamed(contractId: string, { besides }: Premium): Contract | undefined {
  const known = members
    .flatMap(({ plans }) => plans)
    .find(plan => plan.contract.contractNumber === (besides?.contractId ?? contractId))?.contract;
  return known && besides ? { ...known, contractNumber: contractId, planName: besides.planName } : known;
}

function openBook(contractId: string): BookToChange {
  const premium = PREMIUMS[contractId];
  const contract = premium && contractNamed(contractId, premium);
  if (!contract) throw refuse(404, `Nothing is billed for ${contractId}`);
  const invoices = invoicesOf(contract, premium);
  const methods = premium.methods.map((method, position) => methodOf(contractId, method, position));
  const [preferred] = methods;
  const paid = invoices.slice(premium.due ? 1 : 0);
  return {
    contractId,
    contract,
    premium,
    invoices,
    methods,
    payments: paid.map(({ id, amount, due }) => ({
      ...(preferred && shownOf(preferred)),
      invoiceId: id,
      contractId,
      cipId: contract.cipid,
      products: [{ type: premium.product.toLowerCase(), planNm: contract.planName }],
      productType: premium.product,
      status: 'PAID',
      amountPaid: amount,
      paymentDate: due,
      confirmationNumber: newConfirmation(),
    })),
    schedules:
      premium.isAutomatic && preferred && invoices[0]
        ? [
            {
              paymentScheduleId: `S-${contractId}`,
              contractId,
              paymentMethodId: preferred.paymentMethodId,
              amountToPay: premium.monthly,
              nextScheduledDate: writtenDay(invoices[0].due),
              apoIndicator: 'Y',
              lastFour: preferred.lastFour,
            },
          ]
        : [],
  };
}

const bookOf = (contractId: string): BookToChange =>
  memoryOf({ userId: contractId }).get('payments', () => openBook(contractId));

/** Everything that anybody has opened, with the people whose plans they are. */
export const openBooks = () =>
  members.flatMap(owner =>
    [...new Set(owner.plans.flatMap(({ contract }) => accountOf(contract.contractNumber ?? '')))]
      .filter(contractId => memoryOf({ userId: contractId }).has('payments'))
      .map(contractId => ({ owner, book: bookOf(contractId) })),
  );

function booksOf(asking: Asking): BookToChange[] {
  const open = contractOf(asking);
  const isOpen = (id: string) => id === open || PREMIUMS[id]?.besides?.contractId === open;
  const helped = delegationsOf(asking).map(({ plan }) => plan?.contract.contractNumber);
  // Helpers don't see everything that is billed together, but all plans with which they help.
  const isSeen = (id: string) => !openDelegation(asking) || isOpen(id) || helped.includes(id);
  const books = accountOf(open).filter(isSeen).map(bookOf);
  for (const book of books) {
    endSecondLooks(book);
    takePlanned(book);
  }
  return books;
}

function bookOn<Kind extends Book>(contractId: unknown, books: readonly Kind[]): Kind {
  const book = books.find(book => book.contractId === contractId);
  if (!book) throw refuse(403, 'This contract belongs to somebody else');
  return book;
}

/** The books of all contracts that are paid together with the open one. */
export const booksFor: (asking: Asking) => readonly Book[] = booksOf;
export const bookFor = (asking: Asking, contractId: unknown) => bookOn(contractId, booksFor(asking));

/** Those who may only view somebody's plan can't pay for it. */
export const mayPay = mayChange;

export function mustMayPay(asking: Asking) {
  if (!mayPay(asking)) throw refuse(451, 'You may look, but not pay');
}

export function booksToChange(asking: Asking): readonly BookToChange[] {
  mustMayPay(asking);
  return booksOf(asking);
}
export const bookToChange = (asking: Asking, contractId: unknown) =>
  bookOn(contractId, booksToChange(asking));

const inCents = (amount: number) => Math.round(amount * 100);

/** If a bank takes a closer look at a payment, it always accepts it in the end. */
function endSecondLooks({ payments }: BookToChange) {
  for (const payment of payments)
    if (payment.status === 'PENDING' && (payment.lookedAtUntil ?? 0) <= Date.now())
      Object.assign(payment, { status: 'PAID', confirmationNumber: newConfirmation() });
}

/** A saved card or account, or a token, which can be used once and only by `payer`. */
export function methodIn(methods: Book['methods'], id = '', payer?: DemoMember): BookedMethod | undefined {
  const once = methodBehind(id, payer);
  return once
    ? { conduct: 'pays', ...once, paymentMethodId: id, paymentMethod: once.brand ?? once.bankName }
    : methods.find(({ paymentMethodId }) => paymentMethodId === id);
}

type Payment = Pick<BookedPayment, 'amountPaid' | 'status'> & Partial<BookedPayment>;

export function bookPayment(book: BookToChange, method: BookedMethod, payment: Payment) {
  const { contractId, contract, premium, invoices, payments } = book;
  // It may be somebody else's card.
  const { expirationDt: _expirationDt, ...shown } = shownOf(method);
  payments.unshift({
    ...shown,
    invoiceId: invoices[0]?.id ?? '',
    contractId,
    cipId: contract.cipid,
    products: [{ type: premium.product.toLowerCase(), planNm: contract.planName }],
    productType: premium.product,
    paymentDate: day(),
    ...payment,
  });
}

/** Makes scheduled payments on their day. If the bank refuses one, the bill stays open. */
function takePlanned(book: BookToChange) {
  const isDue = ({ apoIndicator, nextScheduledDate }: ScheduledPayment) =>
    apoIndicator === 'N' && isoDay(nextScheduledDate ?? '') <= day();
  const due = book.schedules.filter(isDue);
  book.schedules = book.schedules.filter(schedule => !isDue(schedule));
  for (const { paymentMethodId, amountToPay = 0, idempotencyKey, isAwaited } of due) {
    const method = methodIn(book.methods, paymentMethodId);
    const isPaid = method && method.conduct !== 'refuses';
    const payment = { amountPaid: amountToPay, idempotencyKey };
    if (isPaid)
      bookPayment(book, method, {
        ...payment,
        status: isAwaited ? 'PENDING' : 'PAID',
        isAwaited,
        lookedAtUntil: Date.now() + TRANSFER,
        confirmationNumber: newConfirmation(),
      });
    else if (method) bookPayment(book, method, { ...payment, status: 'FAILED' });
  }
}

/**
 * Anybody can pay for somebody else from an account that doesn't exist, so that such a payment only counts once it has
 * arrived.
 */
export const counts = ({ status, isAwaited }: BookedPayment) =>
  status !== 'FAILED' && !(status === 'PENDING' && isAwaited);

/** In cents, for each bill: positive if some of it is still due, negative if more was paid. */
const leftOf = ({ invoices, payments }: Book) =>
  invoices.map(({ id, amount }) =>
    payments
      .filter(payment => payment.invoiceId === id && counts(payment))
      .reduce((left, { amountPaid }) => left - inCents(amountPaid), inCents(amount)),
  );

/** The named bill or, if nothing of it is left to pay, the latest one. */
export function billFor(book: Book, named?: string | null) {
  const place = book.invoices.findIndex(({ id }) => id === named);
  return (leftOf(book)[place] ?? 0) > 0 ? book.invoices[place]?.id : book.invoices[0]?.id;
}

/** The total of what is still due. It doesn't include payments that a bank is still checking. */
export const owedIn = (book: Book): number =>
  leftOf(book).reduce((sum, left) => sum + Math.max(left, 0), 0) / 100;

/** What was paid in addition to all bills. It counts for the following months. */
export const paidBeyond = (book: Book): number =>
  leftOf(book).reduce((sum, left) => sum + Math.max(-left, 0), 0) / 100;
