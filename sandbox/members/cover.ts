import { type Asking, refuse } from '../answering';
import { day } from './days';
import { openPlan } from './openPlan';
import type { Plan } from './plans';

type Care = 'Health' | 'Dental' | 'Vision' | 'Pharmacy';

const phaseOf = ({ contract: { effectiveDate = '', expirationDate = '9999' } }: Plan, on: string) => {
  if (on > expirationDate) return 'ended';
  return on < effectiveDate ? 'coming' : 'running';
};

/** A health plan pays for teeth, eyes and medicines too; others pay for their own kind alone. */
const paysFor = ({ contract: { planInclude = 'Health' } }: Plan, care: Care) =>
  [care, 'Health'].some(kind => planInclude.includes(kind));

/** What a plan gives for a kind of care on a day: "none" where that isn't its business. */
export const coverOf = (plan: Plan, care: Care = 'Health', on = day()) =>
  paysFor(plan, care) ? phaseOf(plan, on) : 'none';

/** Whether the open plan gives this kind of care today, or will. */
export const hasCover = (asking: Asking, care?: Care) => {
  const plan = openPlan(asking);
  return plan !== undefined && ['running', 'coming'].includes(coverOf(plan, care));
};

export const hasEnded = (asking: Asking) => {
  const plan = openPlan(asking);
  return plan !== undefined && phaseOf(plan, day()) === 'ended';
};

/** Once a plan has ended, it gives nothing new: no prices, doctors, visits, calls or rewards. */
export function mustNotHaveEnded(asking: Asking) {
  if (hasEnded(asking)) throw refuse(403, 'This plan has ended');
}
