import { addMonths } from 'date-fns/addMonths';
import { DateRange } from '@/components/calendar/DateRange';
import { noChoices } from '@/components/lists/filter/choices';
import { dayOf } from '@/format/dayOf';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { documentCalls, documents } from '../state';
import { daysAsked } from './daysAsked';
import { EntryList } from './EntryList';

/** The bills for the premium, which are all loaded at once. */
export function BillingStatements() {
  const texts = useTexts('documentAndForms');
  const { navigate } = useModule<typeof layouts.digital>();
  const [dates, setDates] = useKeptState('days of bills', noChoices.dates);
  const [shown, grow] = useKeptState('bills shown', 10);
  const answered = useAnswer(documents, documentCalls.getBillingStatements, { dateRange: daysAsked(dates) });
  return (
    <>
      {/* The newest bill is due in the future, so future dates can be chosen. */}
      <DateRange value={dates} onChange={setDates} last={dayOf(addMonths(new Date(), 2))} />
      <EntryList
        list={{ ...answered, asked: answered.state, shown, grow }}
        entries={answered.answer?.data}
        empty={{ message: texts.noBills }}
        onOpen={entry => navigate('documentsAndFormsDetail', { data: entry })}
      />
    </>
  );
}
