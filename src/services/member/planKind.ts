import type { PlanKind } from '@/texts/law';
import type { MemberFlags } from './configuration';

/** Retired members whose former employer pays for their Medicare plan are in Medicare Advantage too. */
export function planKind(flags: MemberFlags): PlanKind {
  if (flags.isDentalOnly || flags.isGroupDental) return 'dental';
  if (flags.isMedSupp) return 'supplement';
  if (flags.medicare || flags.isEgwp) return 'advantage';
  if (flags.isGroup || flags.isEmpGroup || flags.isASOGroup || flags.isMPP || flags.isMPPorASOGroup)
    return 'employer';
  return flags.isOnExchange ? 'marketplace' : 'individual';
}
