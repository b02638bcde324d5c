import { eachSent } from '../fields';
import type { ProviderEntry } from '../member/providerRecords';
import { given, type Operation, operationsOf, sent } from '../operation';

const { get, post } = operationsOf('older');

export interface ProviderSearchRequest {
  start?: number;
  end?: number;
  categoryCode?: string;
  subCategoryCode?: string;
  searchRange?: number;
  address?: string;
  latitude?: number;
  longitude?: number;
  acceptingPatientsIndicator?: { selectedPatientType?: string };
  programsList?: { selectedProgramType?: string };
  networkCodeList?: string[];
  providerLanguage?: { selectedDoctorLanguage?: string };
  staffLanguage?: { selectedStaffLanguage?: string };
  providerName?: string;
  gender?: string;
  officeHours?: { selectedTime?: string };
  member?: {
    visibilityRules?: { segment?: string; isO65MedSuppPlan?: boolean };
    memberSearchRequest?: unknown;
  };
  defaultContract?: { isZididavGroupMember?: boolean };
  visibilityRules?: { isPCPTieringEligible?: boolean };
  conditionSpecialtyList?: unknown[];
  showUrgentCareBanner?: unknown;
  /** Searches for the employer's preferred providers, by the number of their association. */
  employerPreferredProvider?: boolean;
  employerPreferredProviderIPANumber?: string | number;
  /** The suggestion that the member picked. */
  searchCriterion?: { type?: string; id?: string };
}

type Search = ProviderSearchRequest;

export interface OlderProvider extends ProviderEntry {
  /** The position in its list. Added by the app. */
  uniqueId?: number;
}

export interface FoundProviders {
  totalCount?: number;
  providerList?: OlderProvider[];
  /** The same providers, grouped by location. */
  providerLocationList?: (OlderProvider & { providerList?: OlderProvider[] })[];
}

export interface ProviderResults {
  data?: FoundProviders;
}

/** A picked specialty and urgent care are already in the codes, so they aren't searched for by name too. */
function searchedName(request: Search) {
  const { searchCriterion, providerName } = request;
  const isName = searchCriterion && searchCriterion.type !== 'specialty' && !searchCriterion.id;
  return isName || !('showUrgentCareBanner' in request) ? providerName : '';
}

const place = {
  originLatitude: sent<Search>('latitude'),
  originLongitude: sent<Search>('longitude'),
};

const searchFields = {
  language: 'EN',
  planCode: '',
  start: given<Search>('start', 1),
  end: given<Search>('end', 30),
  categoryCode: given<Search>('categoryCode', ''),
  searchRange: given<Search>('searchRange', 50),
  address: given<Search>('address', ''),
  sortColumn: 'PROGRAM',
  sortType: 'ASCENDING',
  subCategoryCode: given<Search>('subCategoryCode', ''),
  ...place,
  zipCode: 0,
  state: '',
  city: '',
  county: '',
  acceptingPatientsIndicator: (request: Search) =>
    request.acceptingPatientsIndicator?.selectedPatientType || '',
  programsList: (request: Search) => request.programsList?.selectedProgramType || '',
  networkList: sent<Search>('networkCodeList'),
  providerLanguage: (request: Search) => request.providerLanguage?.selectedDoctorLanguage || '',
  providerName: searchedName,
  providerFirstName: '',
  staffLanguage: (request: Search) => request.staffLanguage?.selectedStaffLanguage || '',
  gender: given<Search>('gender', ''),
  officeHours: (request: Search) => request.officeHours?.selectedTime || '',
  hospitalAffiliation: '',
  providerNumber: '',
  medicalGroup: '',
  inIpa: '',
  ipaNumber: '',
  pharmacyType: '',
  extendedSupply: '',
  open24Hours: false,
  saveLocation: '',
  hospitalOption: '',
  networksFlag: false,
  memberSearchRequest: (): unknown => ({}),
  segment: (request: Search) => request.member?.visibilityRules?.segment || '',
  isO65MedSuppPlan: (request: Search) => request.member?.visibilityRules?.isO65MedSuppPlan || false,
  ...eachSent<Search>('employerPreferredProvider', 'employerPreferredProviderIPANumber'),
  isZididavGroupMember: (request: Search) => request.defaultContract?.isZididavGroupMember || false,
  isPCPTieringEligible: (request: Search) => request.visibilityRules?.isPCPTieringEligible === true,
  conditionSpecialtyList: given<Search>('conditionSpecialtyList', []),
};

const {
  categoryCode,
  subCategoryCode,
  segment,
  isO65MedSuppPlan,
  isPCPTieringEligible,
  conditionSpecialtyList,
  ...pharmacyFields
} = searchFields;

interface SmartSearchRequest {
  /** The address without its query, from the server's configuration. */
  url: string;
  distance: number;
  latitude: number;
  longitude: number;
  term: string;
  plan?: string;
  networks?: string | string[];
}

interface ClosestLocationRequest {
  /** From the server's configuration. */
  url: string;
  distance: number;
  id: string;
  latitude: number;
  longitude: number;
}

export const providerSearchOperations = {
  postProviderSearch: post<Search, ProviderResults>('/opd/search', searchFields),
  postPharmacySearch: post<Search, ProviderResults>('/opd/pharmacy/search', {
    ...pharmacyFields,
    start: 1,
    end: 25,
    sortColumn: 'DISTANCE',
    providerName: sent('providerName'),
    memberSearchRequest: ({ member }) => member?.memberSearchRequest,
  }),
  postUrgentSearch: post<Search, ProviderResults>('/opd/urgent/search', {
    language: 'EN',
    planCode: '',
    start: 1,
    end: searchFields.end,
    address: searchFields.address,
    ...place,
    networkList: searchFields.networkList,
  }),
  getSmartSearch: get<SmartSearchRequest, unknown>(
    '{+url}distance={distance}&latitude={latitude}&longitude={longitude}&term={term}[&plan={plan}][&networks={networks}]',
    undefined,
    // For a type of care, `parent` is null.
    { keepsNulls: true },
  ),
  getClosestLocation: get<ClosestLocationRequest, unknown>(
    '{+url}',
    eachSent('distance', 'id', 'latitude', 'longitude'),
  ),
} satisfies Record<string, Operation>;
