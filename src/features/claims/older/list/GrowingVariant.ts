import type { Read } from '@/module/useAnswer';
import type { OpenModule } from '@/navigation/useModule';
import type { CountedEvent } from '@/services/analytics';
import type { Slice } from '@/slices/makeSlice';
import type { RecordVariant } from '../../list/RecordVariant';
import type { SectionName } from '../../list/sections';
import type { layouts } from '../../screens';

/** The differences between the older lists. */
export interface GrowingVariant<Item extends { id: string }> extends RecordVariant<Item> {
  slice: Slice;
  /** Loads more of the same list. */
  more: Read;
  sections: readonly SectionName[];
  /** The columns by which it can be sorted. */
  sorts: readonly string[];
  isSearched?: boolean;
  /** How many people the filter shows at first; all by default. */
  firstPeople?: number;
  /** Opens one of the records. */
  open: (item: Item, module: OpenModule<typeof layouts.frog>) => void;
  /** Counted when the member loads more (with the list's order, if any), removes a choice or clears all. */
  events: Partial<Record<'more' | 'asc' | 'desc' | 'takeOff' | 'clear', CountedEvent>>;
  /**
   * Counted when the member changes a choice. If a label ends with a colon, the choice is added to it. Never
   * do that for the names of people and doctors, which are private.
   */
  choiceEvents: Partial<Record<string, CountedEvent>>;
}
