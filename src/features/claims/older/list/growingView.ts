import { type Chosen, fieldsOf, type SectionName } from '../../list/sections';

const STEP = 10;

interface Sort {
  sortType: string | null;
  sortOrder: 'asc' | 'desc' | null;
}

/** The part of a list that the member wants to see. */
export interface GrowingView extends Sort {
  chosen: Chosen;
  search: string;
  /** How many records are visible. */
  shown: number;
  /** The last record to load: one step ahead, so that the next ones appear at once. */
  last: number;
  /** Whether the member has only asked for more of the same list. */
  isGrown: boolean;
}

export const wholeList: GrowingView = {
  chosen: {},
  sortType: null,
  sortOrder: null,
  search: '',
  shown: STEP,
  last: 2 * STEP - 1,
  isGrown: false,
};

export const grown = (view: GrowingView, shown: number): GrowingView => ({
  ...view,
  shown,
  last: view.last + STEP,
  isGrown: true,
});

/** A changed list starts at its beginning again, but loads as many records as before. */
export const changed = (view: GrowingView, change: Partial<GrowingView>): GrowingView => ({
  ...view,
  shown: STEP,
  isGrown: false,
  ...change,
});

export const isNarrowed = ({ chosen, search }: GrowingView) =>
  search !== '' || Object.values(chosen).some(values => values.length);

export const questionOf = (view: GrowingView, sections: readonly SectionName[]) => ({
  ...fieldsOf(view.chosen, sections),
  range: [0, view.last],
  sortType: view.sortType,
  sortOrder: view.sortOrder,
  search: view.search || undefined,
});
