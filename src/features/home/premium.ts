import { createSelector } from '@reduxjs/toolkit';
import { isBefore } from 'date-fns/isBefore';
import { min } from 'date-fns/min';
import { startOfToday } from 'date-fns/startOfToday';
import { readDate } from '@/format/readDate';
import { getCaregiverStatus } from '@/member/contracts';
import { dashboard } from '@/member/dashboard';
import { getMemberRole } from '@/member/memberInfo';
import { showPaymentsFlag } from '@/member/navigationKeys';
import { type PartState, partState } from './parts';

/** What is owed for all plans of the account, and until when. */
export const getPremium = createSelector(
  [(root: object) => dashboard.read(root).accountBalanceSuccess],
  balance => {
    const open = balance?.planDetails?.filter(({ planAmountDue = 0 }) => planAmountDue > 0) ?? [];
    const days = open.flatMap(({ invoiceDueDt }) => readDate(invoiceDueDt ?? '') ?? []);
    const dueOn = days.length ? min(days) : undefined;
    return {
      amount: balance?.totalBalanceAmtDue ?? 0,
      dueOn,
      isPastDue: dueOn !== undefined && isBefore(dueOn, startOfToday()),
      isAutomatic: open.length > 0 && open.every(({ scheduledAPO }) => scheduledAPO?.enabled === 'Y'),
    };
  },
);

export function getPremiumState(root: object): PartState {
  const { accountBalanceFetching, accountBalanceSuccess, accountBalanceError } = dashboard.read(root);
  const isOwed = accountBalanceSuccess && getPremium(root).amount > 0;
  return partState(isOwed, accountBalanceFetching, accountBalanceError);
}

export type Payer = 'member' | 'spouse' | 'caregiver';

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
