import { createSelector } from 'reselect';
import { areSchedulesUnknown, getScheduledPayments, tellsWhatIsDue } from '@/features/payments/selectors';
import { wasMissed } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { showPaymentsFlag } from '@/member/links/navigationKeys';
import { plansToPay, whatToPay } from '@/member/payments/whatToPay';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getMemberRole } from '@/member/plan/memberInfo';
import { getCallState, getNextCall, type PartState, partState } from './partContents';

/** The latest balance, unless a payment has been made since, which may have changed its amounts. */
function getBalance(root: object) {
  const { accountBalanceSuccess, outdatedBalance } = dashboard.read(root);
  return accountBalanceSuccess === outdatedBalance ? null : accountBalanceSuccess;
}

/** The plans that have an unpaid bill. */
export const getBillsToPay = createSelector([(root: object) => getBalance(root)?.planDetails], plansToPay);

/** What the member has to pay for all plans of the account. If nothing is due, the next scheduled payment. */
export const getPremium = createSelector(
  [(root: object) => getBalance(root)?.planDetails, getScheduledPayments],
  whatToPay,
);

/** Whether the answer includes amounts. Without them, it is no use to the member. */
const isTold = (root: object) => tellsWhatIsDue(getBalance(root));

export function getPremiumState(root: object): PartState {
  const { accountBalanceFetching, accountBalanceSuccess, accountBalanceError } = dashboard.read(root);
  if (accountBalanceSuccess && !isTold(root)) return accountBalanceFetching ? 'loading' : 'failed';
  if (accountBalanceSuccess && !(getPremium(root).amount > 0) && areSchedulesUnknown(root)) return 'loading';
  return partState(
    accountBalanceSuccess && getPremium(root).amount > 0,
    accountBalanceFetching,
    accountBalanceError,
  );
}

/** If the scheduled payments are unknown, the member could be asked to pay a bill that is already scheduled. */
export const arePlansUnknown = (root: object) => getBillsToPay(root).length > 0 && areSchedulesUnknown(root);

type Payer = 'member' | 'spouse' | 'caregiver';

export function getPayer(root: object): Payer {
  if (getMemberRole(root) === 'SPOUSE') return 'spouse';
  return getCaregiverStatus(root) ? 'caregiver' : 'member';
}

/** If there is nothing to pay, the nurse's next call takes the top place. */
export function getCallOnTop(root: object) {
  const isKnown = isTold(root) && getPremiumState(root) === undefined && !arePlansUnknown(root);
  const call = getNextCall(root);
  return isKnown && !getCaregiverStatus(root) && call && !wasMissed(call) ? call : undefined;
}

/** Whether there is a premium to name, or a call in its place. While that is unknown, its room is kept. */
export const concernsPremium = (root: object) =>
  getPayer(root) !== 'caregiver' && Boolean(getPremiumState(root) || getCallOnTop(root));

/** A call that is already shown at the top isn't repeated below. */
export const hasCallBelow = (root: object) => !getCallOnTop(root) && Boolean(getCallState(root));

/** Members must not be asked to pay what has been paid or is already scheduled. */
const isOpen = (root: object) => !arePlansUnknown(root) && getPremium(root).kind === 'due';

/** Caregivers can pay without seeing the account. */
export const mayPayForMember = (root: object) =>
  getPayer(root) === 'caregiver' &&
  showPaymentsFlag(root) &&
  (getPremiumState(root) === 'failed' || isOpen(root));
