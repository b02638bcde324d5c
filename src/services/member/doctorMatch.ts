import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { Choice, SubCategoryChoice } from './findCareChoices';
import type { ProviderEntry } from './providerRecords';

const { get, post } = operationsOf('member');

type Lookup = Record<string, unknown>;
type Matches = { providerList?: ProviderEntry[] };

interface MatchChoices {
  languages?: Choice[];
  genders?: Choice[];
  officeHours?: Choice[];
}

/** The quiz that finds a doctor who suits the member. */
export const doctorMatchOperations = {
  getMatchPcp: post<Lookup, Envelope<SubCategoryChoice[]>>('/pss/pdm/pcp?{tx}', 'request'),
  getMatchSpecialities: post<Lookup, Envelope<SubCategoryChoice[]>>('/pss/pdm/specialities?{tx}', 'request'),
  getMatchLanguageHours: get<{ language?: string }, Envelope<MatchChoices>>(
    '/pss/pdm/languageHours?{tx}',
    'request',
  ),
  getMatchResults: post<Lookup, Matches>('/pss/pdm/matches?{tx}', 'request'),
  getDoctorMatchSeeAllMatchesResults: post<Lookup, Matches>('/pss/pdm/allMatches?{tx}', 'request'),
  saveDoctorMatchProvider: post<Lookup, unknown>('/pss/pdm/saveProvider?{tx}', 'request'),
  unSaveDoctorMatchProvider: post<Lookup, unknown>('/pss/pdm/unSaveProvider?{tx}', 'request'),
} satisfies Record<string, Operation>;
