import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import { emailOf, memberAt, oneAddress } from '../account/books';
import type { Asking } from '../answering';
import { actsFor } from '../care/team/invitations';
import { isSame } from '../entrance/isSame';
import type { DemoMember } from '../members/members';
import { hasHelped, openDelegation } from '../members/openPlan';
import { sendNews } from '../post/news';
import { type BookedMethod, type BookToChange, openBooks } from './books';
import { payerWith } from './processor';

/** The helpers who have saved a card or an account, or who get the receipts of autopay or a planned payment. */
const helpers = new WeakMap<BookedMethod | ScheduledPayment, DemoMember>();

export function rememberHelper(asking: Asking, entry: BookedMethod | ScheduledPayment) {
  if (openDelegation(asking)) helpers.set(entry, asking.member);
  else helpers.delete(entry);
}

export function sendReceipts(asking: Asking, schedule: ScheduledPayment, to: string | undefined) {
  // The app also sends the address back that it has found, which may be a helper's.
  const address = to && oneAddress(to);
  if (address === schedule.receiptEmailAddress) return;
  schedule.receiptEmailAddress = address;
  rememberHelper(asking, schedule);
}

/** Receipts follow a member to a new email address, unless they were to go elsewhere. */
export function moveReceipts(member: DemoMember, before: string) {
  for (const { owner, book } of openBooks())
    for (const schedule of book.schedules)
      if (isSame(before, schedule.receiptEmailAddress) && [owner, helpers.get(schedule)].includes(member))
        schedule.receiptEmailAddress = emailOf(member);
}

/** Once somebody can't change a plan any more, they get no receipts, and their cards and accounts pay nothing. */
export function endHelp() {
  for (const { owner, book } of openBooks()) endHelpIn(book, owner);
}

function endHelpIn(book: BookToChange, owner: DemoMember) {
  const hasEnded = (person?: DemoMember) =>
    person !== undefined && person !== owner && !actsFor(person, owner, 'edit');
  endCards(book, owner, hasEnded);
  for (const schedule of book.schedules) {
    // A form that the member has left open may still have the address.
    const receiver = helpers.get(schedule) ?? memberAt(schedule.receiptEmailAddress);
    if (!receiver || !hasHelped(receiver, owner) || !hasEnded(receiver)) continue;
    schedule.receiptEmailAddress = emailOf(owner);
    helpers.delete(schedule);
  }
}

function endCards(book: BookToChange, owner: DemoMember, hasEnded: (person?: DemoMember) => boolean) {
  const { methods, schedules } = book;
  const holderOf = ({ paymentMethodId = '' }: Partial<Pick<BookedMethod, 'paymentMethodId'>>) => {
    const saved = methods.find(method => method.paymentMethodId === paymentMethodId);
    return saved ? helpers.get(saved) : payerWith(paymentMethodId);
  };
  const isOver = (entry: BookedMethod | ScheduledPayment) => hasEnded(holderOf(entry));
  const canceled = schedules.filter(isOver);
  const ended = [...methods.filter(isOver), ...canceled];
  if (!ended.length) return;
  book.methods = methods.filter(method => !isOver(method));
  book.schedules = schedules.filter(schedule => !isOver(schedule));
  const numbers = new Set(ended.map(({ lastFour }) => lastFour));
  sendNews(owner, canceled.length ? 'paymentsEnded' : 'methodEnded', [...numbers].join(', '));
  for (const helper of new Set(ended.map(holderOf)))
    if (helper) sendNews(helper, 'ownMethodEnded', `${owner.firstName} Sample`);
}
