import { type Chosen, fieldsOf, type SectionName } from '../../list/sections';

const STEP = 10;

interface Sort {
  sortType: string | null;
  sortOrder: 'asc' | 'desc' | null;
}

/** What of a list the member wants to see. */
export interface GrowingView extends Sort {
  chosen: Chosen;
  search: string;
  /** How many records are on show. */
  shown: number;
  /** The last one asked for: always a step ahead, so that more of them are there at once. */
  last: number;
  /** Whether the member only wanted more of the same list. */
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

/** Another list starts small again, but asks for as many records as the last one. */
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
