/*
 * Offers the periods in the order of PERIODS and reports the choice to its owner, which holds it.
 */
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { PERIODS, type Period } from './periods';

interface FilterProps {
  period: Period;
  onChange: (period: Period) => void;
}

export function PaymentHistorySearchFilter({ period, onChange }: FilterProps) {
  // Each period's name is also its text key, so a new period needs a text too.
  const texts = useTexts('payments');
  return (
    <DropDownButton
      title={texts.period}
      face="box"
      entries={PERIODS.map(value => ({ value, label: texts[value] }))}
      selected={period}
      onSelect={entry => onChange(entry.value)}
    />
  );
}
