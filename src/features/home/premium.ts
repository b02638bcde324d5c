import { areSchedulesUnknown, getScheduledPayments, tellsWhatIsDue } from '@/features/payments/selectors';
import { wasMissed } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { showPaymentsFlag } from '@/member/links/navigationKeys';
import { plansToPay, whatToPay } from '@/member/payments/whatToPay';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getMemberRole } from '@/member/plan/memberInfo';
import { createSelector } from '@/slices/createSelector';
import { getCallState, getNextCall, type PartState, partState } from './partContents';

/** The plans whose bills are open. */
export const getBillsToPay = createSelector(
  [(root: object) => dashboard.read(root).accountBalanceSuccess?.planDetails],
  plansToPay,
);

/** What the member has to pay for all plans of the account; where that is nothing, what will be paid by itself. */
export const getPremium = createSelector(
  [(root: object) => dashboard.read(root).accountBalanceSuccess?.planDetails, getScheduledPayments],
  whatToPay,
);

/** An answer without amounts leaves the member as wise as none. */
const isTold = (root: object) => tellsWhatIsDue(dashboard.read(root).accountBalanceSuccess);

export function getPremiumState(root: object): PartState {
  const { accountBalanceFetching, accountBalanceSuccess, accountBalanceError } = dashboard.read(root);
  if (accountBalanceSuccess && !isTold(root)) return accountBalanceFetching ? 'loading' : 'failed';
  return partState(
    accountBalanceSuccess && getPremium(root).amount > 0,
    accountBalanceFetching,
    accountBalanceError,
  );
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
  getPayer(root) !== 'caregiver' && (getPremiumState(root) || isTold(root));

/** Whoever has nothing to pay sees in its place what does wait for them: the nurse's call. */
export function getCallOnTop(root: object) {
  const isKnown = isTold(root) && getPremiumState(root) === undefined && !arePlansUnknown(root);
  const call = getNextCall(root);
  return isKnown && !getCaregiverStatus(root) && call && !wasMissed(call) ? call : undefined;
}

/** A call that stands on top is told once. */
export const hasCallBelow = (root: object) => !getCallOnTop(root) && Boolean(getCallState(root));

/** Nobody is asked to pay what is paid, or what somebody sees to. */
const isOpen = (root: object) => !arePlansUnknown(root) && getPremium(root).kind === 'due';

/** Caregivers may pay without seeing the account. */
export const mayPayForMember = (root: object) =>
  getPayer(root) === 'caregiver' &&
  showPaymentsFlag(root) &&
  (getPremiumState(root) === 'failed' || isOpen(root));
