import { type Asking, refuse } from '../answering';
import { day, monthsAfter } from './days';
import type { KindName } from './kindsOfCare';
import { openPlan } from './openPlan';
import type { Plan } from './plans';
import { isCovered, termsOf } from './planTerms';

/** `wait`: the months that pass before it pays for a kind of care. */
export const phaseOf = ({ contract }: Plan, on = day(), wait = 0) => {
  const { effectiveDate, expirationDate = '9999' } = contract;
  if (on > expirationDate) return 'ended';
  return effectiveDate && on < monthsAfter(effectiveDate, wait) ? 'coming' : 'running';
};

/** What a plan gives for a kind of care on a day: "none" where that isn't its business. */
export function coverOf(plan: Plan, kind: KindName = 'visit', on = day(), isChild = false) {
  const { contractNumber } = plan.contract;
  const wait = termsOf(contractNumber).priceList.waits?.[kind];
  return isCovered(contractNumber, kind, isChild) ? phaseOf(plan, on, wait) : 'none';
}

/** Whether the open plan gives this kind of care today, or will. */
export const hasCover = (asking: Asking, kind?: KindName) => {
  const plan = openPlan(asking);
  return plan !== undefined && ['running', 'coming'].includes(coverOf(plan, kind));
};

export const hasEnded = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && phaseOf(plan) === 'ended';
};

/** Once a plan has ended, it gives nothing new: no prices, doctors, visits, calls or rewards. */
export function mustNotHaveEnded(asking: Asking) {
  if (hasEnded(asking)) throw refuse(403, 'This plan has ended');
}
