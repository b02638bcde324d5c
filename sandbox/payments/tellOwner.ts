import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { sendWarning } from '../post/news';

/**
 * Tells the owner of the plan about payments by others: a helper may have used the owner's card, and what anybody has paid
 * ends autopay for these months, even if the bank takes it back.
 */
export function tellOwner(
  asking: Asking,
  news: 'receipt' | 'paymentPlanned',
  what?: string,
  payer = asking.member,
) {
  const owner = ownerOf(asking);
  if (owner !== payer) sendWarning(owner, news, what ?? `${asking.member.firstName} Sample`);
}
