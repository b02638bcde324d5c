import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { sendWarning } from '../post/news';

/** Tells the owner of the plan what others pay, because it may be with the owner's card. */
export function tellOwner(
  asking: Asking,
  news: 'receipt' | 'paymentAwaited',
  amount: string | undefined,
  payer = asking.member,
) {
  const owner = ownerOf(asking);
  if (owner !== payer) sendWarning(owner, news, amount);
}
