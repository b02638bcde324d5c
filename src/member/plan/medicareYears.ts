import type { MemberFlags } from '@/services/member/configuration';

/** From this year on the plan's editors write texts and papers for each year of Medicare. */
const FIRST_YEAR = 2026;

/** Whether a plan that began on this day has them. Days that are written otherwise tell nothing. */
export function hasYearlyTexts(start = '') {
  const [, isoYear, , year] = /^(?:(\d{4})-\d\d-\d\d|\d\d([/-])\d\d\2(\d{4}))$/.exec(start) ?? [];
  return Number(isoYear ?? year) >= FIRST_YEAR;
}

interface Facts {
  isMedicareMember: boolean;
  flags: MemberFlags;
  planEffectiveDate?: string;
}

/** The same for what supplements and plans for medicines alone don't have, and whoever is about to join has already. */
export const hasYearlyCare = ({ isMedicareMember, flags, planEffectiveDate }: Facts) =>
  isMedicareMember &&
  (Boolean(flags.isFuture) ||
    (!flags.isMedSupp && !flags.isMedRx && hasYearlyTexts(planEffectiveDate?.split('T')[0])));
