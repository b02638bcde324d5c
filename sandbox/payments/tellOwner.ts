import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { sendWarning } from '../post/news';

/** Tells the owner of the plan about payments by their helpers, because it may be the owner's card. */
export function tellOwner(asking: Asking, news: 'receipt' | 'paymentPlanned', what?: string) {
  const owner = ownerOf(asking);
  if (owner !== asking.member) sendWarning(owner, news, what ?? `${asking.member.firstName} Sample`);
}
