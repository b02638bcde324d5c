import type { UnknownAction } from '@reduxjs/toolkit';
import type { Params } from '@/framework/module/moduleStack';
import type { Creator } from '@/framework/slices/actions';
import type { Read } from '../../useAnswer';
import type { RecordSummary } from './RecordCard';
import type { ListRules } from './useListView';

/** What tells the lists of claims, appeals and authorizations apart. */
export interface ListVariant<Item extends { id: string }> extends ListRules {
  /** Names the page and its texts. */
  name: 'claims' | 'appeals' | 'authorizations';
  list: Read;
  /** What the list can be filtered by. */
  filterData: Read;
  /** The choices of the filter stay good for as long as the app runs. */
  keepsFilterData?: boolean;
  /** The feature's rules are asked for first. */
  needsInit?: boolean;
  /** The exported file. */
  file: { title: string; request: Creator; forget: () => UnknownAction };
  summaryOf: (item: Item) => RecordSummary;
  /** The screen that tells more about one of them, and what it wants to know. */
  detailsOf: (id: string) => readonly [screen: string, params: Params];
  /** Counted when the member turns a page. */
  pageEvent?: readonly [name: string, action: string, label: string];
}
