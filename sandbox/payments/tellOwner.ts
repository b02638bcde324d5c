import type { Asking } from '../answering';
import { ownerOf } from '../members/openPlan';
import { type NewsName, sendWarning } from '../post/news';

/** Tells the owner of the plan what others pay, plan or cancel, because it may be the owner's card. */
export function tellOwner(asking: Asking, news: NewsName, what?: string, payer = asking.member) {
  const owner = ownerOf(asking);
  if (owner !== payer) sendWarning(owner, news, what ?? `${asking.member.firstName} Sample`);
}
