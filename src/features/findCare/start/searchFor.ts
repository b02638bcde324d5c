import { EMERGENCY_ROOMS, MENTAL_HEALTH, PRIMARY_CARE } from '@/care/kinds/codes';
import type { Wanted } from '@/care/search/wanted';
import { plain } from '@/format/plain';
import type {
  QuickLink,
  SuggestedProvider,
  SuggestedTerm,
  Suggestions,
} from '@/services/member/findCareChoices';

/** Places for operations without a night in hospital. Back ends know them by name, and search them by a code of its own. */
const SURGERY_CENTERS = ['Ambulatory Surgical Center', 'Centro Quirúrgico Ambulatorio'];
const surgeryCodeOf = ({ id = '', opdWebCategoryCodes = [] }: SuggestedTerm) =>
  SURGERY_CENTERS.includes(id) ? ['12', ...opdWebCategoryCodes].join('-') : undefined;

/** A suggestion as a search. */
export const searchForTerm = (suggested: SuggestedTerm): Wanted => ({
  ...wantedBy(suggested),
  webCategoryCode: suggested.opdWebCategoryCodes?.[0],
  ambulatorySurCenterCode: surgeryCodeOf(suggested),
});

/** The web category of a condition says better than its own where who treats it is listed. */
function wantedBy({
  term,
  type,
  code,
  parent,
  id,
  specialties,
  opdTaxGrpCode,
  opdWebCategoryCodes,
}: SuggestedTerm): Wanted {
  // The code of a specialty alone may be that of its whole category.
  const ownCode = opdTaxGrpCode || code;
  const searchTerm = ownCode && type ? { code: ownCode, type } : undefined;
  const title = term;
  if (type === 'type')
    return { title, categoryCode: id ?? code ?? (title === 'Primary Care' ? PRIMARY_CARE : undefined) };
  if (type === 'specialty')
    return { title, categoryCode: parent ?? undefined, subCategoryCode: id ?? ownCode, searchTerm };
  return {
    title,
    categoryCode: type === 'condition' ? (parent ?? opdWebCategoryCodes?.[0]) : 'All',
    conditionSpecialtyList: specialties,
    searchTerm,
  };
}

const LONGEST_NAME = 4;

/** Whoever tells what has happened, instead of naming whom they look for, may be in danger. */
export const tellsMore = (text: string) => text.trim().split(/\s+/).length > LONGEST_NAME;

/** Where minutes count. */
export const isForEmergency = ({ specialties }: SuggestedTerm) => specialties?.[0] === EMERGENCY_ROOMS;

const isSame = (one: string, other: string) =>
  one.localeCompare(other.trim(), undefined, { sensitivity: 'base' }) === 0;

const TITLE = /^(dr|dra|doctor|doctora)\b\.?\s*/;
const wordsOf = (text: string) =>
  plain(text)
    .replace(TITLE, '')
    .split(/[\s,.]+/)
    .filter(Boolean);

/** "Dang", "Dr. Dang" or "Dang, Long": all of it belongs to somebody's name, and the surname is among it. */
function isNameOf({ name, lastName = '' }: SuggestedProvider, text: string) {
  const [typed, all, surname] = [text, name, lastName].map(wordsOf);
  return Boolean(surname?.some(word => typed?.includes(word)) && typed?.every(word => all?.includes(word)));
}

/** What the search key opens: a suggestion, or a search for whoever is called so. */
interface Meant {
  term?: SuggestedTerm;
  provider?: SuggestedProvider;
}

/**
 * What a member means who takes no suggestion: the one of this very name, else whoever is called so, else the likeliest.
 * Who may be in a crisis comes by the page of their condition.
 */
export function meantBy(text: string, { terms, providers }: Pick<Suggestions, 'terms' | 'providers'>): Meant {
  const named = terms?.find(({ term }) => isSame(term, text));
  const provider = providers?.find(({ name }) => isSame(name, text));
  if (named || provider) return named ? { term: named } : { provider };
  if (providers?.some(suggested => isNameOf(suggested, text))) return {};
  const [likeliest] = terms ?? [];
  const crisis = terms?.find(({ type, parent }) => type === 'condition' && parent === MENTAL_HEALTH);
  return { term: (likeliest?.parent === MENTAL_HEALTH ? crisis : undefined) ?? likeliest };
}

/** Specialties that are a whole kind of care, and the kind's `displayCode`. */
const KINDS: Readonly<Record<string, string | undefined>> = {
  '01': '01',
  '02': '02',
  '06': '02',
  '03': '03',
  '07': '03',
  '08': '04',
  '12': '12',
  MHP: '12',
  ATF: '12',
  MHF: '12',
};
const DENTAL_WITHIN = { kind: '12', code: '09', displayCode: '04' };

/** The kind of care that a picked specialty stands for. Members narrow it down there. */
export function kindFor(code: string | undefined, kinds: readonly QuickLink[]): QuickLink | undefined {
  const kindOf = (displayCode?: string) =>
    displayCode ? kinds.find(kind => kind.displayCode === displayCode) : undefined;
  if (code === DENTAL_WITHIN.code)
    return kindOf(DENTAL_WITHIN.kind)?.triageCategories?.find(
      ({ displayCode }) => displayCode === DENTAL_WITHIN.displayCode,
    );
  return kindOf(KINDS[code ?? '']);
}
