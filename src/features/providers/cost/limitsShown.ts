/*
 * Picks the visit limits of the network in view, or an empty list when they don't apply.
 */
import type { CostDetails, VisitLimit } from '@/services/member/costs';
import type { FindCareFlag } from '@/services/member/findCareStart';

interface LimitsOf {
  inside: CostDetails | null;
  outside: CostDetails | null;
  isOON: boolean;
  isMedicare: boolean;
  flags?: Partial<Record<FindCareFlag, boolean>>;
}

/**
 * Returning one shared array keeps the reference the same between renders.
 */
const NONE: readonly VisitLimit[] = [];

/** Limits on the number of visits, for members whose plan has started and counts them. */
export function limitsShown({ inside, outside, isOON, isMedicare, flags }: LimitsOf): readonly VisitLimit[] {
  // Both the individual and the family flag of the chosen network must be set. A missing
  // CostDetails counts as not counted.
  const isCounted = isOON
    ? outside?.showOonIndv && outside.showOonFamily
    : inside?.showInnIndv && inside.showInnFamily;
  // Missing flags also give no limits.
  const isActive = flags?.isActive && !flags.isFuture;
  if (!isCounted || isMedicare || !isActive) return NONE;
  return (isOON ? outside : inside)?.visitLimits ?? NONE;
}
