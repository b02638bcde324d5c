import { type Asking, refuse } from '../answering';
import { day, monthsAfter } from './days';
import type { KindName } from './kindsOfCare';
import { openPlan } from './openPlan';
import type { Plan } from './plans';
import { isCovered, termsOf } from './planTerms';

/** `wait` is the number of months before the plan covers a kind of care. */
export const phaseOf = ({ contract }: Plan, on = day(), wait = 0) => {
  const { effectiveDate, expirationDate = '9999' } = contract;
  if (on > expirationDate) return 'ended';
  return effectiveDate && on < monthsAfter(effectiveDate, wait) ? 'coming' : 'running';
};

/** Whether a plan covers a kind of care on a certain day. "none" means that it never does. */
export function coverOf(plan: Plan, kind: KindName = 'visit', on = day(), isChild = false) {
  const { contractNumber } = plan.contract;
  const wait = termsOf(contractNumber).priceList.waits?.[kind];
  return isCovered(contractNumber, kind, isChild) ? phaseOf(plan, on, wait) : 'none';
}

/** Whether the open plan covers this kind of care, today or later. */
export const hasCover = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && ['running', 'coming'].includes(coverOf(plan));
};

export const hasEnded = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && phaseOf(plan) === 'ended';
};

/** A plan that has ended doesn't offer anything new: no prices, doctors, visits, calls or rewards. */
export function mustNotHaveEnded(asking: Asking) {
  if (hasEnded(asking)) throw refuse(403, 'This plan has ended');
}
