import { getPrimaryUser } from '@/member/plan/contracts';
import { doctorMatchOperations, type MatchedProvider } from '@/services/member/doctorMatch';
import { networkOperations } from '@/services/member/networks';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { counted } from './countMatches';

/** Used instead of a specialty such as cardiology if any doctor of this kind will do. */
export const EVERY_FIELD = 'ALL';

const read = { fails: 'problem', delegates: true } as const;

type Best = { providerList?: MatchedProvider[] } | null;
type All = { provider?: Best } | null;

const calls = {
  getMatchPcp: {
    request: 'matchPcpRequest',
    success: 'matchPcpSuccess',
    failure: 'matchPcpFailure',
    keys: ['pcpFetching', 'pcpSuccess', 'pcpFailure', 'pcpRequest'],
    service: doctorMatchOperations.getMatchPcp,
    ...read,
  },
  getMatchSpecialities: {
    request: 'matchSpecialistRequest',
    success: 'matchSpecialistSuccess',
    failure: 'matchSpecialistFailure',
    keys: ['specialistFetching', 'specialistSuccess', 'specialistFailure', 'specialistRequest'],
    service: doctorMatchOperations.getMatchSpecialities,
    ...read,
  },
  getMatchLanguageHours: {
    request: 'matchGenderLanHoursRequest',
    success: 'matchGenderLanHoursSuccess',
    failure: 'matchGenderLanHoursFailure',
    keys: [
      'genderLanHoursFetching',
      'genderLanHoursSuccess',
      'genderLanHoursFailure',
      'genderLanHoursRequest',
    ],
    service: doctorMatchOperations.getMatchLanguageHours,
    ...read,
  },
  getNetworkCodes: {
    request: 'matchNetworkCodesRequest',
    success: 'matchNetworkCodesSuccess',
    failure: 'matchNetworkCodesFailure',
    keys: ['codesFetching', 'codesSuccess', 'codesError', 'codeRequest'],
    service: networkOperations.getNetworkCodes,
    sends: (_request: { orvStatus: boolean }, root) => ({
      codeRequest: { cipid: getPrimaryUser(root)?.cipid },
    }),
    passes: 'ok+body',
    gives: 'response',
    ...read,
  },
  getMatchResults: {
    request: 'matchDoctorMatchRequest',
    success: 'matchDoctorMatchSuccess',
    failure: 'matchDoctorMatchFailure',
    keys: ['doctorMatchFetching', 'doctorMatchSuccess', 'doctorMatchFailure', 'doctorMatchRequest'],
    service: doctorMatchOperations.getMatchResults,
    before: (answer: Best) => counted.best(answer?.providerList),
    ...read,
  },
  getAllMatches: {
    request: 'matchDoctorMatchSeeAllRequest',
    success: 'matchDoctorMatchSeeAllSuccess',
    failure: 'matchDoctorMatchSeeAllFailure',
    keys: [
      'doctorMatchSeeAllFetching',
      'doctorMatchSeeAllSuccess',
      'doctorMatchSeeAllFailure',
      'doctorMatchSeeAllRequest',
    ],
    service: doctorMatchOperations.getDoctorMatchSeeAllMatchesResults,
    before: (answer: All) => counted.all(answer?.provider?.providerList),
    ...read,
  },
} as const satisfies Record<string, Call>;

/** An empty text means that the member has no preference. */
const NO_ANSWERS = {
  /** The kind of doctor, in the member's language. */
  finalDropDownValue: '',
  saveCategoryCode: '',
  saveSubCategoryCode: '',
  /** By video instead of in an office. */
  isVCO: false,
  saveLanguageType: '',
  /** In English, whatever the app's language is. */
  saveGenderType: '' as '' | 'Male' | 'Female',
  saveOfficeHours: '',
  /** In miles. */
  searchRange: 20,
};

/** The member's answers to the questions that lead to a suitable doctor. */
export const pdm = makeSlice(
  'pdm',
  {
    state: {
      ...NO_ANSWERS,
      address: '',
      /** Set if the member searches near their current position. */
      latitude: '' as number | '',
      longitude: '' as number | '',
      /** Shows all results, instead of only the best. */
      wizardResults: false,
    },
    calls,
    // The older search uses the same place.
    shared: ['changeAddress', 'changeLatitude', 'changeLongitude', 'changeSearchRange'],
  },
  {
    actionFinalSelectedValue: 'finalDropDownValue',
    actionSaveCategoryCode: 'saveCategoryCode',
    actionSaveSubCategoryCode: 'saveSubCategoryCode',
    actionSaveVirtualOnly: 'isVCO',
    actionSaveLanguageType: 'saveLanguageType',
    actionSaveGenderType: 'saveGenderType',
    actionSaveOfficeHours: 'saveOfficeHours',
    changeAddress: 'address',
    changeLatitude: 'latitude',
    changeLongitude: 'longitude',
    changeSearchRange: 'searchRange',
    matchWizardResults: 'wizardResults',
    /** Keeps the place, because the next search is probably there too. */
    clearAnswers: () => ({ ...NO_ANSWERS, wizardResults: false }),
  },
);

export const matchCalls = calls;
