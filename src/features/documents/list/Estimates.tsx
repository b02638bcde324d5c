import { useTexts } from '@/member/texts';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { documentCalls, documents } from '../state';
import { EntryList } from './EntryList';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** What treatments would cost, as the plan wrote it down beforehand. */
export function Estimates() {
  const texts = useTexts('documentAndForms');
  const { navigate } = useModule<typeof layouts.digital>();
  const list = useGrowingAnswer(documents, documentCalls.getEstimatesList, 'all', end => ({
    start: 0,
    end,
    sortOrder: '',
    docType: 'Advance EOB',
  }));
  const entries = list.answer?.data?.map(record => ({
    docId: textOf(record.CONTENT_ID),
    title: textOf(record['Diagnosis Description']),
    service: textOf(record.scheduledDate),
  }));
  return (
    <EntryList
      list={list}
      entries={entries}
      total={list.answer?.totalCount}
      empty={{ message: texts.noEstimates }}
      onOpen={entry => navigate('EstimatesDetail', { data: entry })}
    />
  );
}
