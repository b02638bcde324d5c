import type { UnknownAction } from 'redux';
import type { Read } from '@/module/useAnswer';
import type { CountedEvent } from '@/services/analytics';
import type { Creator } from '@/slices/actions';
import type { RecordSummary } from './RecordCard';

/** What tells the lists of claims, appeals and authorizations apart, in every generation. */
export interface RecordVariant<Item extends { id: string }> {
  /** Names the page and its texts. */
  name: 'claims' | 'appeals' | 'authorizations';
  list: Read;
  /** What the list can be filtered by. */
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
