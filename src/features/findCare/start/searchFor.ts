import type { Wanted } from '@/care/search/wanted';
import type { QuickLink, SuggestedTerm } from '@/services/member/findCareChoices';

/** A suggestion as a search. Its web category says better than its own where such providers are listed. */
export function searchForTerm({
  term,
  type,
  code,
  parent,
  id,
  specialties,
  opdWebCategoryCodes,
}: SuggestedTerm): Wanted {
  const searchTerm = code && type ? { code, type } : undefined;
  const title = term;
  if (type === 'type') return { title, categoryCode: code ?? id };
  if (type === 'specialty') return { title, categoryCode: parent, subCategoryCode: code, searchTerm };
  return {
    title,
    categoryCode: type === 'condition' ? (parent ?? opdWebCategoryCodes?.[0]) : 'All',
    conditionSpecialtyList: specialties,
    searchTerm,
  };
}

export const searchForKind = ({ categoryCode }: QuickLink, title: string): Wanted => ({
  title,
  categoryCode,
});
