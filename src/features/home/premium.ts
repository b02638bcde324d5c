import { createSelector } from '@reduxjs/toolkit';
import { areSchedulesUnknown, getOpenAndPlanned, tellsWhatIsDue } from '@/features/payments/selectors';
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

/** What the member has to pay for all plans of the account; where that is nothing, what will be paid by itself. */
export const getPremium = createSelector(
  [
    (root: object) => dashboard.read(root).accountBalanceSuccess?.planDetails,
    (root: object) => getOpenAndPlanned(root, getBillsToPay(root)),
  ],
  (plans, { open, planned }) => {
    const toPay = { ...whatToPay(open), kind: 'due' as const };
    if (toPay.amount > 0) return toPay;
    const { amount, dates } = planned;
    const rest = { isPastDue: false, count: dates.length };
    // Of several payments no single day would be true.
    if (amount > 0)
      return { ...rest, kind: 'planned' as const, amount, dueOn: dates[1] ? undefined : dates[0] };
    return { ...rest, kind: 'collected' as const, ...whatIsCollected(plans) };
  },
);

export function getPremiumState(root: object): PartState {
  const { accountBalanceFetching, accountBalanceSuccess, accountBalanceError } = dashboard.read(root);
  // An answer without amounts leaves the member as wise as none.
  const isTold = accountBalanceSuccess && tellsWhatIsDue(accountBalanceSuccess);
  if (accountBalanceSuccess && !isTold) return accountBalanceFetching ? 'loading' : 'failed';
  return partState(isTold && getPremium(root).amount > 0, accountBalanceFetching, accountBalanceError);
}

/** Whether somebody might be asked to pay what is planned. */
export const arePlansUnknown = (root: object) => getBillsToPay(root).length > 0 && areSchedulesUnknown(root);

type Payer = 'member' | 'spouse' | 'caregiver';

export function getPayer(root: object): Payer {
  if (getMemberRole(root) === 'SPOUSE') return 'spouse';
  return getCaregiverStatus(root) ? 'caregiver' : 'member';
}

/** Whoever owes nothing, or has paid too much, reads that too. */
export const concernsPremium = (root: object) =>
  getPayer(root) === 'member' &&
  (getPremiumState(root) || (dashboard.read(root).accountBalanceSuccess?.totalBalanceAmtDue ?? 1) <= 0);

/** Others may pay without seeing the account. Nobody is asked to pay what is paid. */
export const mayPayForMember = (root: object) =>
  getPayer(root) !== 'member' &&
  showPaymentsFlag(root) &&
  ['held', 'failed'].includes(getPremiumState(root) ?? '');
