import { dayOf } from '@/components/calendar/days';
import { formatDate } from '@/format/formatDate';
import type { ClaimDetails } from '@/services/member/claims';

type Claim = ClaimDetails['claimDetails'];

const isAppealed = ({ claimAppealed }: Claim) => claimAppealed === 'Y';

/** Whether the plan has refused to pay all of a claim, or a part of it. */
export const isRefused = (status: string) => /^denied$|partial/i.test(status);

export const showsAppeal = (claim: Claim) =>
  isAppealed(claim) && (isRefused(claim.status ?? '') || claim.status?.toLowerCase() === 'reversed');

/** The last day still counts. Without one there is no limit. */
export function mayStillAppeal(claim: Claim) {
  const lastDay = formatDate(claim.appealDeadline, 'yyyy-MM-dd');
  return isRefused(claim.status ?? '') && !isAppealed(claim) && (!lastDay || dayOf(new Date()) <= lastDay);
}

/** Claims that are on their way or done say so in a sentence. */
export const saysStatus = ({ status = '' }: Claim) => ['pending', 'processed'].includes(status.toLowerCase());
