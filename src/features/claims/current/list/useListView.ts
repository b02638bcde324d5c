import { type FilterChoices, hasChoices, noChoices } from '@/components/lists/filter/choices';
import { useKeptState } from '@/navigation/useModule';
import type { SectionName } from '../../list/sections';
import { atPage, everything, filtered, type ListQuestion, type Sort } from './question';

export interface ListRules {
  sections: readonly SectionName[];
  /** What the list can be sorted by, starting with the default. */
  sorts: readonly string[];
  /** The order of an unsorted list. By default, the back end decides. */
  usualSort?: Sort;
  /** The field of the request for the member's search. */
  searchField?: 'search' | 'searchKeyword';
}

interface View {
  question: ListQuestion;
  choices: FilterChoices;
  searched: string;
}

/** The visible part of a list. Filter and search replace each other. The member returns to the same view. */
export function useListView({ sections, sorts, usualSort, searchField }: ListRules, onShow: () => void) {
  const unfiltered: FilterChoices = { ...noChoices, sort: sorts[0] };
  const [view, setView] = useKeptState<View>('view', {
    question: everything(usualSort),
    choices: unfiltered,
    searched: '',
  });
  const show = (question: ListQuestion, { choices = unfiltered, searched = '' }: Partial<View> = {}) => {
    setView({ question, choices, searched });
    onShow();
  };

  const clear = () => show(everything());
  const filter = (choices: FilterChoices) => show(filtered(choices, sections), { choices });
  return {
    ...view,
    isNarrowed: hasChoices(view.choices) || view.searched !== '',
    clear,
    filter,
    /** For when one of the choices has been removed. */
    filterByRest: (rest: FilterChoices) => (hasChoices(rest) ? filter(rest) : clear()),
    search: (searched: string) =>
      searchField && show({ ...everything(), [searchField]: searched }, { searched }),
    /** The request for an export, which includes all results, not only the current page. */
    exported: (total: number): ListQuestion => ({ ...view.question, range: [0, total] }),
    turnTo: (page: number) => show(atPage(view.question, page, usualSort), view),
  };
}
