import { eachGiven } from '../fields';
import { given, type Operation, operationsOf } from '../operation';

const { post: postToMatch } = operationsOf('doctorMatch');
const { post } = operationsOf('older');

interface DoctorMatchRequest {
  language?: string;
  applicationId?: string;
  start?: number;
  end?: number;
  cipId?: string;
  categoryCode?: string;
  subCategoryCode?: string;
  searchRange?: number;
  address?: string;
  sortColumn?: string;
  sortType?: string;
  gender?: string;
  officeHours?: string;
  languageType?: string;
  latitude?: number;
  longitude?: number;
  networklist?: string[];
}

type Lookup = Record<string, unknown>;

const matchFields = {
  language: given<DoctorMatchRequest>('language', ''),
  sourceSystem: 'MOB',
  ...eachGiven<DoctorMatchRequest>('', 'applicationId', 'start', 'cipId', 'end'),
  planCode: '',
  ...eachGiven<DoctorMatchRequest>(
    '',
    'categoryCode',
    'subCategoryCode',
    'searchRange',
    'address',
    'sortColumn',
    'sortType',
    'gender',
    'officeHours',
  ),
  providerStarRatingRequested: true,
  officeHoursRequired: true,
  providerLanguage: given<DoctorMatchRequest>('languageType', ''),
  originLatitude: given<DoctorMatchRequest>('latitude', ''),
  originLongitude: given<DoctorMatchRequest>('longitude', ''),
};

export const olderDoctorMatchOperations = {
  getPDMProviderDoctorMatchResults: postToMatch<DoctorMatchRequest, { providerList?: unknown[] }>(
    '/pdmWizardProviderResults',
    {
      ...matchFields,
      providerSearchFlowType: 'PDM_BEST_MATCH',
      networkList: given('networklist', ''),
    },
  ),
  getPDMProviderDoctorMatchSeeAllMatchesResults: postToMatch<
    DoctorMatchRequest,
    { providerList?: unknown[] }
  >('/pdmOPDProviderResults', {
    ...matchFields,
    networkList: given('networklist', ''),
    countyResidenceSupportsL1: 'false',
    filterL1Providers: 'false',
    isAdv65MedSuppPremiumSelectB: 'false',
    isAdv65MedSuppPremiumSelectD: 'false',
    isAdv65MedSuppSelectE: 'false',
    isDsnp: 'false',
    isO65: 'false',
    isOver65VaskaMedicareSupplementSelect: 'false',
    isPCPTieringEligible: 'false',
    isPellarMember: 'false',
  }),
  getPDMProviderTypes: post<Lookup, unknown>('/pdm/providerTypes', 'request'),
  getPDMProviderSpecialities: post<Lookup, unknown>('/pdm/specialities', 'request'),
  getPDMProviderPcp: post<Lookup, unknown>('/pdm/pcp', 'request'),
  getPDMProviderGenderLanguageHours: post<Lookup, unknown>('/pdm/genderLanguageHours', 'request'),
  saveDoctorMatchProvider: post<Lookup, unknown>('/pdm/saveProvider', 'request'),
  unSaveDoctorMatchProvider: post<Lookup, unknown>('/pdm/unSaveProvider', 'request'),
} satisfies Record<string, Operation>;
