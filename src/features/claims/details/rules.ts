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

/** Whether the plan has refused to pay a claim or a part of it. */
export const isRefused = (status: string) => /^denied$|partial/i.test(status);

export const showsAppeal = (claim: Claim) =>
  isAppealed(claim) && (isRefused(claim.status ?? '') || claim.status?.toLowerCase() === 'reversed');

/** The deadline itself is still in time. Without one, there is no limit. */
export function isOpenToAppeal({ status = '', appealDeadline }: Pick<Claim, 'status' | 'appealDeadline'>) {
  const lastDay = formatDate(appealDeadline, 'yyyy-MM-dd');
  return isRefused(status) && (!lastDay || dayOf(new Date()) <= lastDay);
}

export const mayStillAppeal = (claim: Claim) => isOpenToAppeal(claim) && !isAppealed(claim);

/** Medicine is paid for at the pharmacy. */
const comesWithBill = ({ type = '' }: Claim) => !/pharmac|farmac|drug/i.test(type);

/** Whether a bill may arrive before the plan has decided how much it pays. */
export const isBilledEarly = (claim: Claim) => /^pending$/i.test(claim.status ?? '') && comesWithBill(claim);

/** Who will send the member a bill, and for how much; undefined until the plan has decided. */
export function billToExpect(claim: Claim, { totalMemberResponsibility }: ClaimPaid) {
  const { status = '', providerName } = claim;
  const comes = (/^processed$/i.test(status) || isRefused(status)) && comesWithBill(claim);
  const amount = parseMoney(totalMemberResponsibility) ? formatMoney(totalMemberResponsibility) : null;
  return comes && providerName && amount ? { provider: providerName, amount } : undefined;
}

/** The status "closed" doesn't say how a case ended. The decision does, if all services have the same. */
export function outcomeOf({ status = '', services = [] }: Outcome) {
  const decisions = services.map(({ serviceDecision }) => serviceDecision);
  const [decision] = decisions;
  const isOne = decision && decisions.every(other => other === decision);
  return /^closed$/i.test(status) && isOne ? decision : status;
}

/** Pending and processed claims have a sentence that says so. */
export const saysStatus = ({ status = '' }: Claim) => ['pending', 'processed'].includes(status.toLowerCase());
