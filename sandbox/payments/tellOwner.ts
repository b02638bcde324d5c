import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { sendWarning } from '../post/news';

/** Tells the owner of the plan about payments by others, because it may be the owner's card. */
export function tellOwner(
  asking: Asking,
  news: 'receipt' | 'paymentAwaited' | 'paymentPlanned',
  what?: string,
  payer = asking.member,
) {
  const owner = ownerOf(asking);
  if (owner !== payer) sendWarning(owner, news, what ?? `${asking.member.firstName} Sample`);
}
