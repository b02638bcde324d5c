/*
 * Keeps the search and filters of a document list in one object and loads the documents that match
 * it. Each change is merged into that object, from which the next request is built. The callers
 * get the view, the list and the functions to change them, and the kinds of documents to choose
 * from.
 */
import type { FilterChoices } from '@/components/lists/filter/choices';
import { noChoices } from '@/components/lists/filter/choices';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import { useKeptState } from '@/navigation/useModule';
import { documentCalls, documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';
import { daysAsked } from './daysAsked';

/**
 * Stands for no filter by kind. It isn't sent as a kind: the request gets an empty list instead.
 */
export const ALL = 'All';

export type DocumentLanguage = 'English' | 'Spanish';

interface View {
  search: string;
  kind: string;
  dates: FilterChoices['dates'];
  /** If omitted, includes documents in all languages. */
  language?: DocumentLanguage;
}

/**
 * Has no language on purpose to note: spreading it over a Spanish view clears the search, kind and
 * dates but leaves the view Spanish.
 */
const everything: View = { search: '', kind: ALL, dates: noChoices.dates };

/** The plan's documents with the member's search and filters, which are kept while the member views a document. */
export function useDocumentList(first: Partial<View>) {
  const { allTypes } = useTexts('documentAndForms');
  const tell = useDocumentEvent();
  const [view, setView] = useKeptState<View>('documents', { ...everything, ...first });
  // Builds on the view of the current render, so changes that belong together must go into one
  // call. A second call in the same render would undo the first.
  const show = (change: Partial<View>) => setView({ ...view, ...change });

  const kinds = useAnswer(documents, documentCalls.getDocumentFormsFilter, {});
  const list = useGrowingAnswer(documents, documentCalls.getDocumentFormsList, JSON.stringify(view), end => ({
    start: 0,
    end,
    sortOrder: '',
    language: view.language && [view.language],
    docType: view.kind === ALL ? [] : [view.kind],
    search: view.search,
    dateRange: view.dates.from || view.dates.to ? daysAsked(view.dates) : undefined,
  }));
  // Takes the place of the list's own function, so that each request for more rows is also
  // counted.
  const grow = (rows: number) => {
    tell('VIEW MORE');
    list.grow(rows);
  };
  return {
    view,
    show,
    list: { ...list, grow },
    showAll: (change?: Partial<View>) => show({ ...everything, ...change }),
    isNarrowed: Boolean(view.search || view.dates.from || view.dates.to || view.kind !== ALL),
    kinds: [{ label: allTypes, value: ALL }, ...(kinds.answer?.docType ?? [])],
    askKinds: kinds.retry,
  };
}
