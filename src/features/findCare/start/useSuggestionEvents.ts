/*
 * Reports typing and choices to analytics. A choice is sent twice: as a find care event with its
 * details, and as a link click whose text depends on the current search section.
 */
import { useSelector } from 'react-redux';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { sendEvent } from '@/services/analytics';
import type { SuggestedProvider, SuggestedTerm } from '@/services/member/findCareChoices';
import { getSearchSection } from './useSuggestions';

const LANDING = 'MAIN_SEARCH_LANDING';
/**
 * Types that aren't listed here, such as 'condition', and a missing type are reported as `OTHERS`.
 */
const CHOSEN: Readonly<Record<string, string | undefined>> = {
  procedure: 'SMART_SEARCH_PROCEDURE_CODE',
  'procedure-category': 'SMART_SEARCH_PROCEDURE_CATEGORY',
};
const OTHERS = 'SMART_SEARCH_SELECTION_CATEGORY';
const SECTIONS = ['All', 'P', 'F', 'S', 'CS', 'CC'];

/** Logs that a member is typing a search, and what they choose. */
export function useSuggestionEvents() {
  const report = useFindCareEvent();
  const section = useSelector(getSearchSection);
  // The term is put in lower case, so that "Back Pain" and "back pain" are counted as the same
  // text.
  const count = (term = '') => {
    const searched = SECTIONS.includes(section) ? 'cost of care' : 'all';
    sendEvent('link_click', { link_type: 'smart search', link_text: `${searched} > ${term.toLowerCase()}` });
  };
  return {
    onType: () => report('Main_Search_Landing', 'Smart_Search_Entry'),
    onTerm: ({ term, type, category, subCategory, code }: SuggestedTerm) => {
      report(LANDING, CHOSEN[type ?? ''] ?? OTHERS, {
        procedureCategory: category,
        procedureSubCategory: subCategory,
        condition: category,
        code,
        providerType: term,
        providerSpecialty: type,
      });
      count(term);
    },
    onProvider: ({ category }: SuggestedProvider) => {
      report(LANDING, OTHERS, { providerProgram: category });
      // Called without a term, so the link text ends after the ">" and doesn't contain the
      // provider's name.
      count();
    },
  };
}
