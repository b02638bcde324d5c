import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { formatMoney, parseMoney } from '@/format/money';
import type { ClaimDetails, ClaimPaid } from '@/services/member/claims';

type Claim = ClaimDetails['claimDetails'];

interface Outcome {
  status?: string;
  services?: readonly { serviceDecision?: string }[];
}

const isAppealed = ({ claimAppealed }: Claim) => claimAppealed === 'Y';

/** Whether the plan has refused to pay all of a claim, or a part of it. */
export const isRefused = (status: string) => /^denied$|partial/i.test(status);

export const showsAppeal = (claim: Claim) =>
  isAppealed(claim) && (isRefused(claim.status ?? '') || claim.status?.toLowerCase() === 'reversed');

/** The last day still counts. Without one there is no limit. */
export function isOpenToAppeal({ status = '', appealDeadline }: Pick<Claim, 'status' | 'appealDeadline'>) {
  const lastDay = formatDate(appealDeadline, 'yyyy-MM-dd');
  return isRefused(status) && (!lastDay || dayOf(new Date()) <= lastDay);
}

export const mayStillAppeal = (claim: Claim) => isOpenToAppeal(claim) && !isAppealed(claim);

/** Medicine is paid at the counter. */
const comesWithBill = ({ type = '' }: Claim) => !/pharmac|farmac|drug/i.test(type);

/** Whether a bill may come before the plan has decided its part. */
export const isBilledEarly = (claim: Claim) => /^pending$/i.test(claim.status ?? '') && comesWithBill(claim);

/** Who will send the member a bill, and for how much. Nobody before the plan has decided. */
export function billToExpect(claim: Claim, { totalMemberResponsibility }: ClaimPaid) {
  const { status = '', providerName } = claim;
  const comes = (/^processed$/i.test(status) || isRefused(status)) && comesWithBill(claim);
  const amount = parseMoney(totalMemberResponsibility) ? formatMoney(totalMemberResponsibility) : null;
  return comes && providerName && amount ? { provider: providerName, amount } : undefined;
}

/** A closed case says nothing of how it ended. What was decided does, where it is the same for all of it. */
export function outcomeOf({ status = '', services = [] }: Outcome) {
  const decisions = services.map(({ serviceDecision }) => serviceDecision);
  const [decision] = decisions;
  const isOne = decision && decisions.every(other => other === decision);
  return /^closed$/i.test(status) && isOne ? decision : status;
}

/** Claims that are on their way or done say so in a sentence. */
export const saysStatus = ({ status = '' }: Claim) => ['pending', 'processed'].includes(status.toLowerCase());
