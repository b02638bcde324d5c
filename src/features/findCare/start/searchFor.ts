import { EMERGENCY_ROOMS, MENTAL_HEALTH, PRIMARY_CARE } from '@/care/kinds/codes';
import type { Wanted } from '@/care/search/wanted';
import { plain } from '@/format/plain';
import type {
  QuickLink,
  SuggestedProvider,
  SuggestedTerm,
  Suggestions,
} from '@/services/member/findCareChoices';

/** Places for operations without an overnight stay. Back ends list them by name, but search them by a special code. */
const SURGERY_CENTERS = ['Ambulatory Surgical Center', 'Centro Quirúrgico Ambulatorio'];
const surgeryCodeOf = ({ id = '', opdWebCategoryCodes = [] }: SuggestedTerm) =>
  SURGERY_CENTERS.includes(id) ? ['12', ...opdWebCategoryCodes].join('-') : undefined;

/** Turns a suggestion into a search. */
export const searchForTerm = (suggested: SuggestedTerm): Wanted => ({
  ...wantedBy(suggested),
  spoken: suggested.spoken,
  webCategoryCode: suggested.opdWebCategoryCodes?.[0],
  ambulatorySurCenterCode: surgeryCodeOf(suggested),
});

/** For conditions, the web category says more exactly than the code where their providers are listed. */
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
  // `code` alone may stand for the specialty's whole category.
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

/** People who describe what has happened, instead of naming a provider or specialty, may be in danger. */
export const tellsMore = (text: string) => text.trim().split(/\s+/).length > LONGEST_NAME;

/** For conditions that belong in an emergency room. */
export const isForEmergency = ({ specialties }: SuggestedTerm) => specialties?.[0] === EMERGENCY_ROOMS;

const isSame = (one: string, other: string) =>
  one.localeCompare(other.trim(), undefined, { sensitivity: 'base' }) === 0;

const TITLE = /^(dr|dra|doctor|doctora)\b\.?\s*/;
const wordsOf = (text: string) =>
  plain(text)
    .replace(TITLE, '')
    .split(/[\s,.]+/)
    .filter(Boolean);

/**
 * Whether the text is a provider's name, such as "Dang", "Dr. Dang" or "Dang, Long". All words must be part of the
 * name, and one of them must be the surname.
 */
function isNameOf({ name, lastName = '' }: SuggestedProvider, text: string) {
  const [typed, all, surname] = [text, name, lastName].map(wordsOf);
  return Boolean(surname?.some(word => typed?.includes(word)) && typed?.every(word => all?.includes(word)));
}

/** What the search key opens: a suggestion or, if both are undefined, a search by name. */
interface Meant {
  term?: SuggestedTerm;
  provider?: SuggestedProvider;
}

/**
 * What the member probably means if they press the search key instead of a suggestion: an exact match, else a name,
 * else the most likely suggestion. Members who may be in a crisis are sent to the page of their condition.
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

/** Specialties that stand for a whole kind of care, with its `displayCode`. */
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

/** The kind of care for a specialty that stands for all of it. The member narrows it down there. */
export function kindFor(code: string | undefined, kinds: readonly QuickLink[]): QuickLink | undefined {
  const kindOf = (displayCode?: string) =>
    displayCode ? kinds.find(kind => kind.displayCode === displayCode) : undefined;
  if (code === DENTAL_WITHIN.code)
    return kindOf(DENTAL_WITHIN.kind)?.triageCategories?.find(
      ({ displayCode }) => displayCode === DENTAL_WITHIN.displayCode,
    );
  return kindOf(KINDS[code ?? '']);
}
