import { eachPresent, eachSent } from '../fields';
import { newId, type Operation, operationsOf, present } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');
const { get: search } = operationsOf('search');

export interface Choice {
  label: string;
  value: string;
}

/** Lists of choices are returned in the requested language. */
interface ChoicesRequest {
  language?: string;
}

interface CategoryRequest extends ChoicesRequest {
  categoryCode?: string | null;
  networkList?: string | null;
  applicationId?: string;
  orvStatus?: boolean;
}

export interface ProviderCategory {
  categoryCode?: string;
  categoryName?: string;
}

/** A type of provider within a category, such as a specialty. */
export interface ProviderSubCategory {
  categoryCode?: string;
  subCategoryCode?: string;
  subCategoryName?: string;
}

/** A shortcut into the search: a tile, and what it narrows the search to. */
export interface QuickLink {
  triageCategoryType?: string;
  /** "Simple" starts the search at once if there is nothing to narrow down. */
  triageFlow?: string;
  categoryCode?: string;
  displayCode?: string;
  parentCode?: string;
  title?: string;
  triageCategories?: TriageCategory[];
}

export interface TriageCategory {
  categoryName?: string;
  categoryCode?: string;
  displayCode?: string;
  triageCategoryType?: string;
}

/** A type of provider that a quick link can narrow the search to. */
export interface SubCategoryChoice extends Choice {
  categoryCode: string;
  subCategoryCode: string;
}

export interface FooterLinks {
  title: string;
  data: FooterLink[];
}

export interface FooterLink {
  /** Identify the link's text and the text that contains its address. */
  id: string;
  key: string;
  /** "externalLink", or "link" for a screen of the app. */
  type: string;
  /** Opens only after the member has agreed. */
  hasTou?: boolean;
  /** The screen to open. */
  link?: string;
  /** The types of plan that have this link, if not all do. */
  isVisible?: string[];
}

export interface SuggestionRequest {
  language: string;
  /** In miles. */
  distance: number;
  latitude: number | '';
  longitude: number | '';
  term: string;
  plan?: string;
  networks: string;
  /** "All", or the only type of suggestion wanted. */
  type?: string;
}

/** A suggestion to search for: a type of provider, a condition, a procedure. */
export interface SuggestedTerm {
  type?: 'type' | 'specialty' | 'condition' | 'procedure' | 'procedure-category';
  term: string;
  id?: string;
  /** The code of the category that it belongs to. Null for a category itself. */
  parent?: string | null;
  code?: string;
  category?: string;
  subCategory?: string;
  specialties?: string[];
  opdTaxGrpCode?: string;
  opdWebCategoryCodes?: string[];
  opdTaxonomyGroupingCodes?: string[];
  /** The language that the doctor should speak, if the member has named one. */
  spoken?: Choice;
}

export interface SuggestedProvider {
  category: 'physicians' | 'facilities';
  name: string;
  lastName?: string;
  specialty?: string;
  /** In miles. */
  distance?: number;
  npi?: string;
  id?: string;
  providerPhotoUrl?: string;
}

export interface Suggestions {
  terms?: SuggestedTerm[];
  providers?: SuggestedProvider[];
}

interface TriageConditionRequest extends ChoicesRequest {
  conditionCode: string;
  specialtyIds: readonly string[];
}

/** A type of care that treats a condition. */
export interface ConditionCare {
  categoryCode?: string;
  categoryDescription?: string;
  subCategoryCode?: string;
  subCategoryDescription?: string;
}

/** What a search can start from, and how it can be narrowed down. */
export const findCareChoiceOperations = {
  getFindCareCategoryCodes: post<CategoryRequest, { provider?: { planCategoryList?: ProviderCategory[] } }>(
    '/pss/providers/lookup/categories?{tx}',
    'request',
  ),
  getFindCareSubCategoryCodes: post<
    CategoryRequest,
    { subCategoryCode?: { planSubCategoryList?: ProviderSubCategory[] } }
  >('/pss/providers/lookup/subCategories?{tx}', 'request'),
  getLanguages: get<ChoicesRequest, Envelope<Choice[]>>('/pss/providers/lookup/languages?{tx}', 'request'),
  getProviderGenderTypes: get<ChoicesRequest, Envelope<Choice[]>>(
    '/pss/providers/lookup/genders?{tx}',
    'request',
  ),
  getProviderOfficeHoursTypes: get<ChoicesRequest, Envelope<Choice[]>>(
    '/pss/providers/lookup/officeHours?{tx}',
    'request',
  ),
  getProviderAcceptingPatientTypes: get<ChoicesRequest, Envelope<Choice[]>>(
    '/pss/providers/lookup/acceptingPatients?{tx}',
    'request',
  ),
  getProviderPrograms: get<ChoicesRequest, Envelope<Choice[]>>(
    '/pss/providers/lookup/programs?{tx}',
    'request',
  ),
  getQuickLinkCode: get<ChoicesRequest, Envelope<QuickLink[]>>(
    '/pss/providers/lookup/quickLinks?{tx}',
    'request',
  ),
  getSubCategoryCode: get<ChoicesRequest & { categoryCode: string }, Envelope<SubCategoryChoice[]>>(
    '/pss/providers/lookup/quickLinkCategories?{tx}',
    'request',
  ),
  /** The request is the language itself. */
  getSmartSearchCategoriesRequest: get<string, Envelope<Choice[]>>(
    '/pss/providers/smartsearch/categories?{tx}&language={language}',
  ),
  getCommonSearchesRequest: get<ChoicesRequest & { type: string }, Envelope<SuggestedTerm[]>>(
    '/pss/providers/smartsearch/commonSearches?{tx}',
    'request',
  ),
  getFooterLinks: get<ChoicesRequest, Envelope<FooterLinks[]>>(
    '/pss/providers/lookup/footerLinks?{tx}',
    'request',
  ),
  getPpoInfo: get<void, Envelope<{ isPpnEligible?: boolean }>>('/pss/providers/lookup/ppoInfo?{tx}'),
  getTriageConditionRequest: post<TriageConditionRequest, Envelope<ConditionCare[]>>(
    '/pss/providers/lookup/catdesc?categoryCode=02&conditionCode={conditionCode}&subCategoryCode=%5B{specialtyIds}%5D',
    {
      applicationId: 'OPD',
      tenantId: 'CalveraVaska',
      sourceSystem: 'mobile',
      language: present('language', 'EN'),
      transactionId: newId,
    },
  ),
  getPredictiveSearch: search<SuggestionRequest, Suggestions>(
    '/suggestions?lang={language}&distance={distance}&latitude={latitude}&longitude={longitude}&term={term}[&plan={plan}][&networks={networks}]',
  ),
  getEpsPredictiveSearch: post<
    Omit<SuggestionRequest, 'networks'> & { networks?: readonly string[] },
    Suggestions
  >('/pss/providers/smartsearch/suggestions?{tx}', {
    distance: request => request.distance,
    lang: request => request.language,
    ...eachSent('latitude', 'longitude'),
    ...eachPresent([], 'networks'),
    ...eachSent('term', 'type'),
  }),
} satisfies Record<string, Operation>;
