/*
 * Lets the member pick a year and then one of that year's months, and posts the choice to the chat
 * as a period from the first to the last day of the month. Years and months come from the message,
 * and the list of months follows from the chosen year. DialogForm gets submit, which returns false
 * while something is missing and true once the choice is handed over.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import { useState } from 'react';
import { DropDownButton } from '@/components/form/DropDownButton';
import { dayOf } from '@/format/dayOf';
import { useLanguage } from '@/member/useLanguage';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { useChat } from '../../conversation/useChat';
import { DialogForm } from '../forms/DialogForm';
import { errorText } from '../forms/useDialogForm';
import type { TemplateProps } from '../Template';

/** Asks for the year of a health statement, then for the month. */
export default function InitializeMonthlyHealthStatements(props: TemplateProps<'monthlyHealthStatements'>) {
  const { message, hasNext } = props;
  const text = useChatText();
  const language = useLanguage();
  const { postHealthStatementSelection } = useChat();
  const periods = listed(message.metaInfo?.data?.timePeriodSelection);
  const [year, setYear] = useState<number>();
  const [month, setMonth] = useState<number>();
  const [isMissed, setMissed] = useState(false);
  const months = listed(periods.find(period => period.year === year)?.months);
  // One text serves both lists: it stands at the year while that is missing, and otherwise at the
  // month.
  const error = isMissed ? errorText(text('chooseMonth')) : undefined;
  // Months count from 1 here but from 0 in Date, so 3 becomes index 2, which is March. Only the
  // month's name is used, so the year 2000 has no meaning.
  const nameOf = (number: number) =>
    new Date(2000, number - 1, 1).toLocaleDateString(`${language}-US`, { month: 'long' });

  const submit = () => {
    // A month can't be set without a year: its list is disabled until then, and choosing a year
    // clears it. A check of the month therefore covers both.
    setMissed(!month);
    if (!year || !month) return false;
    // For 2 and 2024 this is February 1, and endOfMonth gives February 29.
    const first = new Date(year, month - 1, 1);
    void postHealthStatementSelection({
      selectedTimePeriod: { fromDate: dayOf(first), toDate: dayOf(endOfMonth(first)) },
      healthStatementType: 'monthly',
      text: `${nameOf(month)} ${year}`,
    });
    return true;
  };
  return (
    <DialogForm hasNext={hasNext} isOptional onSubmit={submit}>
      <DropDownButton
        title={text('label_year')}
        placeholder={text('label_choose')}
        error={year ? undefined : error}
        entries={periods.map(period => ({ label: String(period.year), value: period.year }))}
        selected={year}
        onSelect={({ value }) => {
          setYear(value);
          // The new year may not offer the month that was chosen before.
          setMonth(undefined);
        }}
      />
      <DropDownButton
        title={text('label_month')}
        placeholder={text('label_choose')}
        disabled={!year}
        error={year && !month ? error : undefined}
        entries={months.map(value => ({ label: nameOf(value), value }))}
        selected={month}
        onSelect={({ value }) => setMonth(value)}
      />
    </DialogForm>
  );
}
