/*
 * Writes the plan year as a from and to date under the amounts. It combines two answers: the
 * period's own, and the benefit's effective date from the amounts.
 */
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { planYearOf } from './planYearOf';
import type { Amounts } from './useAmounts';

/** The dates between which the amounts above count. */
export function PlanYear({ shown }: { shown: Amounts }) {
  const texts = useTexts('deductibles');
  const language = useLanguage();
  const { state, answer } = shown.period;
  // An answer of -1 carries no data but is truthy, so it needs its own test before data is read.
  const period = answer && answer !== -1 ? answer.data : undefined;
  // Reserves the line while loading.
  if (state === 'loading') return <AppText variant="note"> </AppText>;
  const year = planYearOf({ period, benefitEffectiveDate: shown.answer?.benefitEffectiveDate });
  // Without a year the reserved line disappears.
  if (!year) return null;
  const write = (day: Date) => formatDate(day, 'long', { language }) ?? '';
  return (
    <AppText variant="note">{fill(texts.planYear, { from: write(year.from), to: write(year.to) })}</AppText>
  );
}
