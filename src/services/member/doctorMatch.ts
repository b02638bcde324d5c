import { type Operation, operationsOf } from '../operation';
import type { Choice, ProviderSubCategory } from './findCareChoices';
import type { ProviderDetailsRecord, ProviderEntry } from './providerRecords';

const { get, post } = operationsOf('member');

type Lookup = Record<string, unknown>;

interface FieldsRequest {
  language: string;
  /** "01" for primary care, "02" for specialists, "MHP" for mental health. */
  categoryCode: string;
  cipId: string;
}

interface Fields {
  planSubCategoryList?: ProviderSubCategory[];
}

interface MatchChoices {
  providerLanguage?: Choice[];
  gender?: Choice[];
  officeHours?: Choice[];
}

/** The member's preferences. An empty string means no preference. */
export interface MatchSearch {
  language: string;
  applicationId: string;
  cipId: string;
  start: number;
  end: number;
  planCode?: string;
  categoryCode: string;
  subCategoryCode: string;
  /** In miles. Left out if any distance will do. */
  searchRange?: number;
  address: string;
  sortColumn: string;
  sortType: string;
  gender: string;
  officeHours: string;
  /** Only doctors who see patients by video. */
  isVCO?: boolean;
  providerStarRatingRequested: boolean;
  officeHoursRequired: boolean;
  languageType: string;
  /** In radians. */
  latitude: number | '';
  longitude: number | '';
  networklist: readonly string[];
}

export interface MatchedProvider extends ProviderEntry, Pick<ProviderDetailsRecord, 'languageCodes'> {
  categoryCode?: string;
  /** How many of the five preferences are met: type of doctor, place, language, gender and hours. */
  ratingNumber?: number;
}

interface BestMatches {
  providerList?: MatchedProvider[];
  totalCount?: number;
  /** There are more matches than these. */
  seeAllMatchesFlag?: boolean;
  categoryName?: string;
}

interface AllMatches {
  provider?: { providerList?: MatchedProvider[]; totalCount?: number };
}

/** The quiz that finds a suitable doctor for the member. */
export const doctorMatchOperations = {
  getMatchPcp: post<FieldsRequest, Fields>('/pss/pdm/pcp?{tx}', 'request'),
  getMatchSpecialities: post<FieldsRequest, Fields>('/pss/pdm/specialities?{tx}', 'request'),
  getMatchLanguageHours: get<{ cipId: string; language: string }, MatchChoices>(
    '/pss/pdm/languageHours?{tx}',
    'request',
  ),
  getMatchResults: post<MatchSearch, BestMatches>('/pss/pdm/matches?{tx}', 'request'),
  getDoctorMatchSeeAllMatchesResults: post<MatchSearch, AllMatches>('/pss/pdm/allMatches?{tx}', 'request'),
  saveDoctorMatchProvider: post<Lookup, unknown>('/pss/pdm/saveProvider?{tx}', 'request'),
  unSaveDoctorMatchProvider: post<Lookup, unknown>('/pss/pdm/unSaveProvider?{tx}', 'request'),
} satisfies Record<string, Operation>;
