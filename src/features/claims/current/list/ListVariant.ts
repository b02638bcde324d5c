import type { OpenModule } from '@/navigation/useModule';
import type { CountedEvent } from '@/services/analytics';
import type { RecordVariant } from '../../list/RecordVariant';
import type { layouts } from '../../screens';
import type { ListRules } from './useListView';

/** The differences between the newer lists. */
export interface ListVariant<Item extends { id: string }> extends RecordVariant<Item>, ListRules {
  /** The filter's options are only loaded once per run of the app. */
  keepsFilterData?: boolean;
  /** The feature's rules have to be loaded first. */
  needsInit?: boolean;
  /** Opens the details screen of a record, with the parameters that it needs. */
  open: (id: string, module: OpenModule<typeof layouts.frognew>) => void;
  /** Counted when the member turns a page. */
  pageEvent?: CountedEvent;
}
