import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { sendWarning } from '../post/news';

/** Whose card it may be hears of what somebody who helps them does with it. */
export function tellOwner(asking: Asking, news: 'receipt' | 'paymentPlanned', what?: string) {
  const owner = ownerOf(asking);
  if (owner !== asking.member) sendWarning(owner, news, what ?? `${asking.member.firstName} Sample`);
}
