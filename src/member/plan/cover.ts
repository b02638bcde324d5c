import type { Contract } from '@/services/member/session';
import { getCurrentSelectedContract, getPlanPhase } from './contracts';
import { covers, phaseOf } from './planRules';

type Care = Parameters<typeof covers>[1];

/**
 * What a plan gives for a kind of care today: "none" where that isn't its business. A health plan pays for teeth, eyes
 * and medicines too; others pay for their own kind alone.
 */
export function coverOf(plan: Partial<Contract>, care: Care = 'Health') {
  const isItsBusiness = !plan.planInclude || [care, 'Health' as const].some(kind => covers(plan, kind));
  return isItsBusiness ? phaseOf(plan) : 'none';
}

export const getCover = (root: object, care?: Care) => coverOf(getCurrentSelectedContract(root) ?? {}, care);

/** The first day of a plan that hasn't begun. */
export const getStartToCome = (root: object) =>
  getPlanPhase(root) === 'coming' ? getCurrentSelectedContract(root)?.effectiveDate : undefined;

/** Then it shows what was, and gives nothing new: no prices, doctors, visits, calls or rewards. */
export const hasPlanEnded = (root: object) => getPlanPhase(root) === 'ended';
