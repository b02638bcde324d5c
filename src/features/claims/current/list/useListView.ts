import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { useKeptState } from '@/navigation/useModule';
import type { SectionName } from '../../list/sections';
import { atPage, everything, filtered, type ListQuestion, type Sort } from './question';

export interface ListRules {
  sections: readonly SectionName[];
  /** What the member can sort by, the usual choice first. */
  sorts: readonly string[];
  /** The order of a list that nobody has sorted. Without one the back end has its own. */
  usualSort?: Sort;
  /** The field that takes what the member searches for. */
  searchField?: 'search' | 'searchKeyword';
}

interface View {
  question: ListQuestion;
  choices: FilterChoices;
  searched: string;
}

const hasChoices = ({ chosen, dates }: FilterChoices) =>
  Boolean(dates.from || dates.to || Object.values(chosen).some(values => values.length));

/** Which part of a list is on show. Filter and search take each other's place. The member comes back to the same view. */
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
    /** After one of the choices was taken off. */
    filterByRest: (rest: FilterChoices) => (hasChoices(rest) ? filter(rest) : clear()),
    search: (searched: string) =>
      searchField && show({ ...everything(), [searchField]: searched }, { searched }),
    /** What an export is about: all that was found, whichever page of it is on show. */
    exported: (total: number): ListQuestion => ({ ...view.question, range: [0, total] }),
    turnTo: (page: number) => show(atPage(view.question, page, usualSort), view),
  };
}
