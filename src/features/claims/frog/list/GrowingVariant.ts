import type { Read } from '@/framework/module/useAnswer';
import type { OpenModule } from '@/framework/module/useModule';
import type { Creator } from '@/framework/slices/actions';
import type { Slice } from '@/framework/slices/makeSlice';
import type { RecordVariant } from '../../list/RecordVariant';
import type { SectionName } from '../../list/sections';

/** What is counted: what the member did, and to what. */
type Counted = readonly [action: string, label: string];

/** Something that a list can be filtered by. */
export interface TickedSection {
  name: SectionName;
  /** Where the slice keeps its choices once the member ticks them, and what changes them. */
  key: string;
  change: Creator;
  /** A label that ends in a colon takes the choice with it. Names of people and doctors are nobody's business. */
  event?: Counted;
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
  /** They are counted under this name. */
  scenario: string;
  events: Record<'more' | 'clear', Counted>;
}
