/*
 * Keeps the cards and accounts of a book and chooses the default among them. What is saved goes
 * into the book's own array, and the helper who saved it is remembered for that very object.
 */
import type { PaymentMethodRecord } from '../../src/services/member/payments';
import type { Asking } from '../answering';
import { openDelegation } from '../members/openPlan';
import { tellOfHelp } from '../post/tellOfHelp';
import type { Book, BookedMethod, BookToChange } from './books';
import { isOwners, methodsFor, rememberHelper } from './helpers';
import type { DemoMethod } from './premiums';

const isSame = (one: PaymentMethodRecord, other: Partial<PaymentMethodRecord>) =>
  one.lastFour === other.lastFour && one.brand === other.brand && one.bankName === other.bankName;

/** Saves a card or an account for later payments, unless it is already saved. */
export function keepMethod(
  asking: Asking,
  book: BookToChange,
  method: DemoMethod,
  isPreferred = false,
): BookedMethod | undefined {
  const { contractId, methods } = book;
  // A helper's account may look like the member's own.
  const isKnown = (other: BookedMethod) => openDelegation(asking) || isOwners(book, other);
  // For a helper, whatever they may pay with counts as known. For the member, a lookalike that a
  // helper saved doesn't, so the member gets an entry of their own.
  if (methodsFor(asking, book).some(other => isSame(other, method) && isKnown(other))) return undefined;
  const name = method.brand ?? method.bankName;
  const saved = {
    conduct: 'pays' as const,
    ...method,
    paymentMethodId: `pm_${contractId}_${Date.now()}`,
    paymentMethodDisplayName: `${name} - ${method.lastFour}`,
    paymentMethod: name,
    priority: isPreferred || !methods.length,
  };
  // At most one entry is preferred, and the first one always is. The news goes out before the
  // push, while the length still tells whether there were others.
  if (saved.priority) for (const other of methods) other.priority = false;
  if (saved.priority && methods.length) tellOfHelp(asking, 'methodPreferred');
  methods.push(saved);
  rememberHelper(asking, saved);
  return saved;
}

/** The default for payments: the preferred card or account. */
export const preferredIn = (methods: Book['methods']) =>
  methods.findLast(({ priority }) => priority) ?? methods[0];
