import type { Read } from '@/module/useAnswer';
import type { OpenModule } from '@/navigation/useModule';
import type { CountedEvent } from '@/services/analytics';
import type { Slice } from '@/slices/makeSlice';
import type { RecordVariant } from '../../list/RecordVariant';
import type { SectionName } from '../../list/sections';
import type { layouts } from '../../screens';

/** What tells the older lists apart. */
export interface GrowingVariant<Item extends { id: string }> extends RecordVariant<Item> {
  slice: Slice;
  /** Asks for more of the same list. */
  more: Read;
  sections: readonly SectionName[];
  /** The columns that it can be sorted by. */
  sorts: readonly string[];
  isSearched?: boolean;
  /** How many people its filter shows at first; without it, all. */
  firstPeople?: number;
  /** Opens one of the records. */
  open: (item: Item, module: OpenModule<typeof layouts.frog>) => void;
  /** Counted when the member lets the list grow (in its order, if it has one), takes off a choice or clears them all. */
  events: Partial<Record<'more' | 'asc' | 'desc' | 'takeOff' | 'clear', CountedEvent>>;
  /**
   * Counted when the member turns a choice. A label that ends in a colon takes the choice with it: names of people and
   * doctors are nobody's business.
   */
  choiceEvents: Partial<Record<string, CountedEvent>>;
}
