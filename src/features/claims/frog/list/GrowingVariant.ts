import type { Read } from '@/framework/module/useAnswer';
import type { OpenModule } from '@/framework/module/useModule';
import type { Creator } from '@/framework/slices/actions';
import type { Slice } from '@/framework/slices/makeSlice';
import type { CountedEvent } from '@/services/analytics';
import type { RecordVariant } from '../../list/RecordVariant';
import type { SectionName } from '../../list/sections';

/** Something that a list can be filtered by. */
export interface TickedSection {
  name: SectionName;
  /** Where the slice keeps its choices once the member ticks them, and what changes them. */
  key: string;
  change: Creator;
  /**
   * Counted when the member ticks one. A label that ends in a colon takes the choice with it: names of people and
   * doctors are nobody's business.
   */
  event?: CountedEvent;
}

/** What tells the older lists apart. */
export interface GrowingVariant<Item extends { id: string }> extends RecordVariant<Item> {
  slice: Slice;
  /** Asks for more of the same list. */
  more: Read;
  sections: readonly TickedSection[];
  /** The columns that it can be sorted by. */
  sorts: readonly string[];
  isSearched?: boolean;
  /** Opens one of the records. */
  open: (item: Item, module: OpenModule) => void;
  /** Counted when the member lets the list grow (in its order, if it has one), takes off a choice or clears them all. */
  events: Partial<Record<'more' | 'asc' | 'desc' | 'takeOff' | 'clear', CountedEvent>>;
}
