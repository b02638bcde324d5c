/*
 * Describes the older platform's doctor match as a table of calls and turns it into a slice. The
 * two searches also pass their provider lists to a shared counter that sends analytics events. The
 * lookups send a transaction id along with the request, and the favourite calls save or remove a
 * provider. Apart from the calls, the state has one flag, `wizardResults`, which a plain action
 * sets.
 */
import { countWith } from '@/features/doctorMatch/countMatches';
import { sendOlderEvent } from '@/services/analytics';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import { olderDoctorMatchOperations as operations } from '@/services/older/doctorMatch';
import type { ServiceResponse } from '@/services/response';
import { getOnlyTransactionId } from '@/services/transaction';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

/**
 * Created once at load and used by both searches, so their counts go out through the same
 * `sendOlderEvent`.
 */
const counted = countWith(sendOlderEvent);

/**
 * The answer may be null or come without a list. Both reach the counter as undefined, which still
 * sends an event: `{}` gives the label '0results' for the best matches and '0-results' for all of
 * them.
 */
type Matches = { providerList?: MatchedProvider[] } | null;

/**
 * Common to the four lookups, which spread it into their rows.
 */
const lookup = {
  // The id is written after the spread, so it replaces a `transaction` that the caller supplied.
  // `{ cipId: '1' }` is sent as the same `cipId` plus a new id.
  sends: (request: object) => ({ ...request, transaction: getOnlyTransactionId() }),
  fails: 'problem',
} as const;

/**
 * `satisfies` checks each row against `Call` without widening it, so the action names and state
 * keys stay literal types for `makeSlice`.
 */
const calls = {
  getDoctorMatchRequest: {
    request: 'actionDoctorMatchRequest',
    success: 'actionDoctorMatchSuccess',
    failure: 'actionDoctorMatchFailure',
    keys: ['doctorMatchFetching', 'doctorMatchSuccess', 'doctorMatchFailure'],
    service: operations.getPDMProviderDoctorMatchResults,
    // The counter gets the request as well as the list here; the search for all matches passes the
    // list alone.
    before: (answer: Matches, request) => counted.best(answer?.providerList, request),
    // Keeps the entire response as the error, unlike the other rows, which keep the problem.
    // Readers can therefore look up the status, such as 503, in `doctorMatchFailure`.
    fails: (response: ServiceResponse) => response,
  },
  getDoctorMatchSeeAllRequest: {
    request: 'actionDoctorMatchSeeAllRequest',
    success: 'actionDoctorMatchSeeAllSuccess',
    failure: 'actionDoctorMatchSeeAllFailure',
    keys: ['doctorMatchSeeAllFetching', 'doctorMatchSeeAllSuccess', 'doctorMatchSeeAllFailure'],
    service: operations.getPDMProviderDoctorMatchSeeAllMatchesResults,
    before: (answer: Matches) => counted.all(answer?.providerList),
    fails: 'problem',
  },
  getPcpRequest: {
    request: 'actionPcpRequest',
    success: 'actionPcpSuccess',
    failure: 'actionPcpFailure',
    keys: ['pcpFetching', 'pcpSuccess', 'pcpFailure'],
    service: operations.getPDMProviderPcp,
    ...lookup,
  },
  getSpecialistRequest: {
    request: 'actionSpecialistRequest',
    success: 'actionSpecialistSuccess',
    failure: 'actionSpecialistFailure',
    keys: ['specialistFetching', 'specialistSuccess', 'specialistFailure'],
    service: operations.getPDMProviderSpecialities,
    ...lookup,
  },
  getProviderTypesListRequest: {
    request: 'actionProviderTypesRequest',
    success: 'actionProviderTypesSuccess',
    failure: 'actionProviderTypesFailure',
    keys: ['providerTypesFetching', 'providerTypesSuccess', 'providerTypesFailure'],
    service: operations.getPDMProviderTypes,
    ...lookup,
  },
  getGenderLanHoursRequest: {
    request: 'actionGenderLanHoursRequest',
    success: 'actionGenderLanHoursSuccess',
    failure: 'actionGenderLanHoursFailure',
    keys: ['genderLanHoursFetching', 'genderLanHoursSuccess', 'genderLanHoursFailure'],
    service: operations.getPDMProviderGenderLanguageHours,
    ...lookup,
  },
  favDoctorMatchProviderRequest: {
    request: 'actionSaveDoctorMatchProviderRequest',
    success: 'actionSaveDoctorMatchProviderSuccess',
    failure: 'actionSaveDoctorMatchProviderFailure',
    keys: [
      'saveDoctorMatchProviderFetching',
      'saveDoctorMatchProviderSuccess',
      'saveDoctorMatchProviderFailure',
    ],
    service: operations.saveDoctorMatchProvider,
    // What the service answers is dropped; after a save the state just holds true.
    gives: () => true,
    fails: 'problem',
    writes: 'sets',
  },
  unFavDoctorMatchProviderRequest: {
    request: 'actionUnSaveDoctorMatchProviderRequest',
    success: 'actionUnSaveDoctorMatchProviderSuccess',
    failure: 'actionUnSaveDoctorMatchProviderFailure',
    keys: [
      'unSaveDoctorMatchProviderFetching',
      'unSaveDoctorMatchProviderSuccess',
      'unSaveDoctorMatchProviderFailure',
    ],
    service: operations.unSaveDoctorMatchProvider,
    fails: 'problem',
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;

/**
 * The match of the older platform. Headers read whether it shows all matches, in which case the way back leads to the
 * best ones.
 */
export const olderMatch = makeSlice(
  'DoctorMatch',
  { state: { wizardResults: false }, calls, shared: ['actionWizardResults'] },
  { actionWizardResults: 'wizardResults' },
);

/**
 * Interfaces of the same name merge, so this adds one key to the app-wide `FeatureStates`. The
 * type is derived from `read`, so it follows changes to the calls above.
 */
declare global {
  interface FeatureStates {
    DoctorMatch: ReturnType<typeof olderMatch.read>;
  }
}
