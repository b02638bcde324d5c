import type { MemberFlags } from '@/services/member/configuration';

/** Since this year, the plan's editors write separate texts and documents for each year of Medicare. */
const FIRST_YEAR = 2026;

/** Whether a plan that started on this day has them. False for dates in other formats. */
export function hasYearlyTexts(start = '') {
  const [, isoYear, , year] = /^(?:(\d{4})-\d\d-\d\d|\d\d([/-])\d\d\2(\d{4}))$/.exec(start) ?? [];
  return Number(isoYear ?? year) >= FIRST_YEAR;
}

interface Facts {
  isMedicareMember: boolean;
  flags: MemberFlags;
  planEffectiveDate?: string;
}

/** For things that supplements and drug plans don't have. Members who are about to join already have them. */
export const hasYearlyCare = ({ isMedicareMember, flags, planEffectiveDate }: Facts) =>
  isMedicareMember &&
  (Boolean(flags.isFuture) ||
    (!flags.isMedSupp && !flags.isMedRx && hasYearlyTexts(planEffectiveDate?.split('T')[0])));
