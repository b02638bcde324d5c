/*
 * Offers years as tabs and months as a drop-down, both derived from the date it is given. It keeps
 * no state: each choice goes to onChoose as a whole month, and the caller passes it back as
 * chosen.
 */
import { Tabs } from '@/components/cards/Tabs';
import { DropDownButton } from '@/components/form/DropDownButton';
import { capital } from '@/format/capital';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { lastMonth, type Month, monthsOf, yearsUntil } from './months';

interface MonthChoiceProps {
  today: Date;
  chosen: Month;
  onChoose: (month: Month) => void;
}

/** Chooses a month in this year or the last. Changing the year selects the initial month again. */
export function MonthChoice({ today, chosen, onChoose }: MonthChoiceProps) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  // On 31 March 2026 this is February 2026, so 2026 offers two months and 2025 offers twelve. A
  // change of year selects this month because it exists in both; keeping November 2025 would give
  // a month that 2026 does not offer yet.
  const last = lastMonth(today);
  return (
    <>
      <Tabs
        items={yearsUntil(today).map(year => ({ key: year, title: year }))}
        selected={chosen.year}
        onSelect={year => onChoose({ year, month: last.month })}
      />
      <DropDownButton
        face="box"
        showsTitle
        title={texts.month}
        entries={monthsOf(chosen.year, last).map(month => ({
          value: month,
          label: capital(formatDate(`${chosen.year}-${month}-01`, 'month', { language }) ?? month),
        }))}
        selected={chosen.month}
        onSelect={({ value }) => onChoose({ ...chosen, month: value })}
      />
    </>
  );
}
