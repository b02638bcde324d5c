import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import { emailOf, isSameEmail, memberAt, oneAddress } from '../account/books';
import type { Asking } from '../answering';
import { actsFor } from '../care/team/invitations';
import type { DemoMember } from '../members/members';
import { delegationsOf, openDelegation, ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { planAmongOthers, sendNews } from '../post/news';
import { type Book, type BookedMethod, type BookToChange, openBooks } from './books';
import { accountOf } from './premiums';
import { payerWith } from './processor';

/** The helpers who have saved a card or an account, or who get the receipts of autopay or a planned payment. */
const helpers = new WeakMap<BookedMethod | ScheduledPayment, DemoMember>();

/**
 * The helpers whose address somebody has entered for receipts. Only those count who helped then: otherwise, members could
 * try out which address a former helper has now.
 */
const readers = new WeakMap<ScheduledPayment, DemoMember>();

export function rememberHelper(asking: Asking, entry: BookedMethod | ScheduledPayment) {
  if (openDelegation(asking)) helpers.set(entry, asking.member);
  else helpers.delete(entry);
}

/** The saved cards and accounts with which this person may pay: helpers don't use each other's. */
export const methodsFor = (asking: Asking, { methods }: Book) =>
  methods.filter(
    method => !openDelegation(asking) || [undefined, asking.member].includes(helpers.get(method)),
  );

/** Whether the member has saved this card or account. */
export const isOwners = ({ methods }: Book, method: BookedMethod) =>
  methods.includes(method) && !helpers.has(method);

/** Anybody can enter a bank account that doesn't exist, and the member would then rely on it. */
export const isOthersAccount = (payer: DemoMember, owner: DemoMember, book: Book, method: BookedMethod) =>
  !method.brand && (payer === owner ? helpers.has(method) : !isOwners(book, method));

/** Tells a helper that somebody else pays with their card or account. */
export function tellHolder(asking: Asking, method: BookedMethod) {
  const holder = helpers.get(method);
  if (holder && holder !== asking.member)
    sendNews(holder, 'ownMethodUsed', `${asking.member.firstName} Sample`);
}

/** The address for receipts that somebody has entered. */
export const receiptsTo = (entered?: string | null) => (entered ? oneAddress(entered) : undefined);

export function sendReceipts(asking: Asking, schedule: ScheduledPayment, address: string | undefined) {
  // The app also sends the address back that it has found, which may be a helper's.
  if (address === schedule.receiptEmailAddress) return;
  schedule.receiptEmailAddress = address;
  rememberHelper(asking, schedule);
  const reader = memberAt(address);
  if (reader && actsFor(reader, ownerOf(asking))) readers.set(schedule, reader);
  else readers.delete(schedule);
}

/**
 * Receipts follow a member to a new email address, unless others have entered the one before. Those of helpers go to the
 * plan's owner from then on, who would otherwise learn the new address.
 */
export function moveReceipts(member: DemoMember, before: string) {
  for (const { owner, book } of openBooks())
    for (const schedule of book.schedules)
      if (
        [owner, helpers.get(schedule)].includes(member) &&
        isSameEmail(before, schedule.receiptEmailAddress)
      )
        schedule.receiptEmailAddress = emailOf(owner);
}

/** Whether a contract is somebody's own, or that of a person whom they help. */
function hasRight(member: DemoMember, { contractId }: Book, least: 'view' | 'edit') {
  const helped = delegationsOf({ member, memory: memoryOf(member) }).flatMap(({ plan, access }) =>
    plan && (least === 'view' || access === 'edit') ? plan : [],
  );
  return [...member.plans, ...helped].some(({ contract }) =>
    accountOf(contract.contractNumber ?? '').includes(contractId),
  );
}

/** Once somebody can't change a plan any more, they get no receipts, and their cards and accounts pay nothing. */
export function endHelp() {
  for (const { owner, book } of openBooks()) endHelpIn(book, owner);
}

function endHelpIn(book: BookToChange, owner: DemoMember) {
  const hasEnded = (person?: DemoMember) => person !== undefined && !hasRight(person, book, 'edit');
  for (const schedule of book.schedules) {
    const reader = readers.get(schedule);
    if (!hasEnded(helpers.get(schedule)) && (!reader || hasRight(reader, book, 'view'))) continue;
    schedule.receiptEmailAddress = emailOf(owner);
    helpers.delete(schedule);
    readers.delete(schedule);
  }
  endCards(book, owner, hasEnded);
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
  const plan = planAmongOthers(owner, book.contract);
  sendNews(owner, canceled.length ? 'paymentsEnded' : 'methodEnded', [...numbers].join(', '), { plan });
  for (const helper of new Set(ended.map(holderOf)))
    if (helper) sendNews(helper, 'ownMethodEnded', `${owner.firstName} Sample`);
}
