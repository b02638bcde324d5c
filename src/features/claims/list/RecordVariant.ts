import type { UnknownAction } from 'redux';
import type { Read } from '@/module/useAnswer';
import type { CountedEvent } from '@/services/analytics';
import type { Creator } from '@/slices/actions';
import type { RecordSummary } from './RecordCard';

/** The differences between the lists of claims, appeals and authorizations, in all generations. */
export interface RecordVariant<Item extends { id: string }> {
  /** Determines the page's title and texts. */
  name: 'claims' | 'appeals' | 'authorizations';
  list: Read;
  /** Loads the options of the filter. */
  filterData: Read;
  /** The exported file. */
  file: {
    title: string;
    // biome-ignore lint/suspicious/noExplicitAny: each list has questions of its own
    request: Creator<any, { data?: string } | null>;
    forget: () => UnknownAction;
    event?: CountedEvent;
  };
  summaryOf: (item: Item) => RecordSummary;
}
