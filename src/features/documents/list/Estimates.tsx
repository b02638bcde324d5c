/*
 * Loads the estimates, evens out the shapes in which they can arrive, and turns the loosely typed
 * records into entries for the shared list. Opening an entry passes its id and a title to the
 * detail page.
 */
import { useTexts } from '@/member/texts';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { documentCalls, documents } from '../state';
import { EntryList } from './EntryList';

/**
 * The records' fields have no known type. A number, null or a missing field becomes an empty text.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

type Records = Record<string, unknown>[] | { data?: Record<string, unknown>[]; totalCount?: number };

/** Back ends send the total either next to the list or inside it. */
function readEstimates(answer: { data?: Records | null; totalCount?: number } | null) {
  // { data: [a, b], totalCount: 7 } gives two records and 7, and { data: { data: [a], totalCount:
  // 3 } } gives one record and 3. If both places have a total, the outer one wins.
  const within = Array.isArray(answer?.data) ? { data: answer.data } : answer?.data;
  return {
    records: within?.data,
    total: answer?.totalCount ?? (within as { totalCount?: number })?.totalCount,
  };
}

/** The plan's written estimates of what treatments would cost. */
export function Estimates() {
  const texts = useTexts('documentAndForms');
  const { navigate } = useModule<typeof layouts.digital>();
  const list = useGrowingAnswer(documents, documentCalls.getEstimatesList, 'all', end => ({
    start: 0,
    end,
    sortOrder: '',
    docType: 'Advance EOB',
  }));
  const { records, total } = readEstimates(list.answer);
  const entries = records?.map(record => ({
    docId: textOf(record.CONTENT_ID),
    title: textOf(record.scheduledDate),
    service: textOf(record['Diagnosis Description']),
  }));
  return (
    <EntryList
      list={list}
      entries={entries}
      total={total}
      empty={{ message: texts.noEstimates }}
      onOpen={({ docId, title, service }) =>
        navigate('EstimatesDetail', { data: { docId, title: service || title } })
      }
    />
  );
}
