import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useLanguage } from '@/member/useLanguage';
import { useChatText } from '../../conversation/chatTexts';
import { useChat } from '../../conversation/useChat';
import type { TemplateProps } from '../Template';

const written = (date: Date) => format(date, 'yyyy-MM-dd');

/** Asks for the month of a health statement: first the year, then its months. */
export default function InitializeMonthlyHealthStatements(props: TemplateProps<'monthlyHealthStatements'>) {
  const { message, hasNext } = props;
  const text = useChatText();
  const language = useLanguage();
  const { postHealthStatementSelection } = useChat();
  const periods = message.metaInfo?.data?.timePeriodSelection ?? [];
  const [year, setYear] = useState<number>();
  const [month, setMonth] = useState<number>();
  const months = periods.find(period => period.year === year)?.months ?? [];
  const nameOf = (number: number) =>
    new Date(2000, number - 1, 1).toLocaleDateString(`${language}-US`, { month: 'long' });

  const submit = () => {
    if (!year || !month) return;
    const first = new Date(year, month - 1, 1);
    return postHealthStatementSelection({
      selectedTimePeriod: { fromDate: written(first), toDate: written(endOfMonth(first)) },
      healthStatementType: 'monthly',
      text: `${nameOf(month)} ${year}`,
    });
  };
  return (
    <Card style={{ gap: 10 }}>
      <DropDownButton
        title={text('label_year')}
        placeholder={text('label_choose')}
        disabled={hasNext}
        entries={periods.map(period => ({ label: String(period.year), value: period.year }))}
        selected={year}
        onSelect={({ value }) => {
          setYear(value);
          setMonth(undefined);
        }}
      />
      <DropDownButton
        title={text('label_month')}
        placeholder={text('label_choose')}
        disabled={hasNext || !year}
        entries={months.map(value => ({ label: nameOf(value), value }))}
        selected={month}
        onSelect={({ value }) => setMonth(value)}
      />
      <AppButton title={text('submit')} disabled={hasNext || !month} onPress={submit} />
    </Card>
  );
}
