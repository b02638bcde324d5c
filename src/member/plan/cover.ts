import type { Contract } from '@/services/member/session';
import { getCurrentSelectedContract, getPlanPhase } from './contracts';
import { covers, phaseOf } from './planRules';

type Care = Parameters<typeof covers>[1];

/**
 * What a plan offers for a kind of care today; "none" if it doesn't cover that kind. Health plans also cover
 * teeth, eyes and medicines; other plans only their own kind.
 */
export function coverOf(plan: Partial<Contract>, care: Care = 'Health') {
  const isItsBusiness = !plan.planInclude || [care, 'Health' as const].some(kind => covers(plan, kind));
  return isItsBusiness ? phaseOf(plan) : 'none';
}

export const getCover = (root: object, care?: Care) => coverOf(getCurrentSelectedContract(root) ?? {}, care);

/** The first day of a plan that hasn't started yet. */
export const getStartToCome = (root: object) =>
  getPlanPhase(root) === 'coming' ? getCurrentSelectedContract(root)?.effectiveDate : undefined;

/** An ended plan shows what was, and offers nothing new: no prices, doctors, visits, calls or rewards. */
export const hasPlanEnded = (root: object) => getPlanPhase(root) === 'ended';
