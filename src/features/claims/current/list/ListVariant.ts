import type { OpenModule } from '@/navigation/useModule';
import type { CountedEvent } from '@/services/analytics';
import type { RecordVariant } from '../../list/RecordVariant';
import type { layouts } from '../../screens';
import type { ListRules } from './useListView';

/** What tells the newer lists apart. */
export interface ListVariant<Item extends { id: string }> extends RecordVariant<Item>, ListRules {
  /** The choices of the filter stay good for as long as the app runs. */
  keepsFilterData?: boolean;
  /** The feature's rules are asked for first. */
  needsInit?: boolean;
  /** The screen that tells more about one of them, and what it wants to know. */
  open: (id: string, module: OpenModule<typeof layouts.frognew>) => void;
  /** Counted when the member turns a page. */
  pageEvent?: CountedEvent;
}
