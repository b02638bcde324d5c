import { createSelector } from '@reduxjs/toolkit';
import { getCaregiverStatus } from '@/member/contracts';
import { dashboard } from '@/member/dashboard';
import { getMemberRole } from '@/member/memberInfo';
import { showPaymentsFlag } from '@/member/navigationKeys';
import { plansToPay, whatIsCollected, whatToPay } from '@/member/whatToPay';
import { type PartState, partState } from './partContents';

/** The plans whose bills are open. */
export const getBillsToPay = createSelector(
  [(root: object) => dashboard.read(root).accountBalanceSuccess?.planDetails],
  plansToPay,
);

/** What the member has to pay for all plans of the account; where that is nothing, what autopay will take. */
export const getPremium = createSelector(
  [(root: object) => dashboard.read(root).accountBalanceSuccess],
  balance => {
    const toPay = whatToPay(balance?.planDetails);
    return toPay.amount > 0
      ? { ...toPay, isAutomatic: false }
      : { ...whatIsCollected(balance?.planDetails), isPastDue: false, isAutomatic: true };
  },
);

export function getPremiumState(root: object): PartState {
  const { accountBalanceFetching, accountBalanceSuccess, accountBalanceError } = dashboard.read(root);
  const isOwed = accountBalanceSuccess && getPremium(root).amount > 0;
  return partState(isOwed, accountBalanceFetching, accountBalanceError);
}

type Payer = 'member' | 'spouse' | 'caregiver';

export function getPayer(root: object): Payer {
  if (getMemberRole(root) === 'SPOUSE') return 'spouse';
  return getCaregiverStatus(root) ? 'caregiver' : 'member';
}

/** Whoever owes nothing reads that too. */
export const concernsPremium = (root: object) =>
  getPayer(root) === 'member' &&
  (getPremiumState(root) || dashboard.read(root).accountBalanceSuccess?.totalBalanceAmtDue === 0);

/** Others may pay without seeing the account. Nobody is asked to pay what is paid. */
export const mayPayForMember = (root: object) =>
  getPayer(root) !== 'member' &&
  showPaymentsFlag(root) &&
  ['held', 'failed'].includes(getPremiumState(root) ?? '');
