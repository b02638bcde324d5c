import { getPrimaryUser } from '@/member/plan/contracts';
import { doctorMatchOperations, type MatchedProvider } from '@/services/member/doctorMatch';
import { networkOperations } from '@/services/member/networks';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { counted } from './countMatches';

/** In the place of a field, such as cardiology: any doctor of this kind will do. */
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

/** An empty text is no wish. */
const NO_ANSWERS = {
  /** What kind of doctor, in the member's language. */
  finalDropDownValue: '',
  saveCategoryCode: '',
  saveSubCategoryCode: '',
  /** Seen by video, and not in an office. */
  isVCO: false,
  saveLanguageType: '',
  /** Whatever the language of the app. */
  saveGenderType: '' as '' | 'Male' | 'Female',
  saveOfficeHours: '',
  /** In miles. */
  searchRange: 20,
};

/** What the member answers on the way to a doctor who suits them. */
export const pdm = makeSlice(
  'pdm',
  {
    state: {
      ...NO_ANSWERS,
      address: '',
      /** Known where the member searches around themselves. */
      latitude: '' as number | '',
      longitude: '' as number | '',
      /** Shows everybody who was found, not only the best. */
      wizardResults: false,
    },
    calls,
    // The older search looks for doctors at the same place.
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
    /** The place stays: the next search is likely to be there, too. */
    clearAnswers: () => ({ ...NO_ANSWERS, wizardResults: false }),
  },
);

export const matchCalls = calls;
