/*
 * Describes the requests that read and change a person's details, and what has to be read again
 * after a change. Reads of answers and languages come in pairs, one row for the member and one for
 * somebody else on the plan; both rows of a pair call the same operation but keep separate state,
 * so neither overwrites the other. After a save, the follow-up looks for a person number in what
 * was sent and chooses the matching row. The creators at the top exist for these follow-ups, which
 * run inside the table that defines the rows.
 */
import {
  aboutMemberOperations,
  type ChosenAnswer,
  type DependentAnswersRequest,
  type DisabilityAnswer,
  type LanguageChoice,
} from '@/services/member/aboutMember';
import { type AccountRequest, accountOperations, type DependentRequest } from '@/services/member/account';
import { actionType, creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { readAgainWhenAnswered, sameAccount } from './reload';

/**
 * The type is derived from the row's request name, while the creators below spell theirs out. If a
 * row's request is renamed, its creator has to follow, or the reading after a save no longer
 * reaches that row.
 */
const actionMyAccountRELDRequest = creatorOf<AccountRequest>(actionType('actionMyAccountRELDRequest'));

const dependentAnswersRequest = creatorOf<DependentAnswersRequest>('DEPENDENT_ANSWERS_REQUEST');

interface AnswerUpdate extends AccountRequest {
  /**
   * Holds either kind of answer, because the rows for ethnicity and for disability share the
   * follow-up below.
   */
  request: readonly (ChosenAnswer | DisabilityAnswer)[];
}

/** All answers of one update belong to the same person. */
function readAnswersAgain(answer: unknown, update: AnswerUpdate) {
  if (!answer) return [];
  // The first answer therefore speaks for all. An empty list gives undefined, which is treated
  // like the member's own update.
  const personNumber = update.request[0]?.personNumber;
  // With a person number, one request goes out, for that person's answers. Without one there are
  // two: the member's answers and the account itself. If the update has partyId "P2", both carry
  // just that; otherwise both carry {}. The answer was checked above, so readAgainWhenAnswered
  // does add its request here.
  return personNumber
    ? [dependentAnswersRequest({ personNumber, dependentPersonFlag: true })]
    : [actionMyAccountRELDRequest(sameAccount(update)), ...readAgainWhenAnswered(answer, update)];
}

const getLanguagePrefRequest = creatorOf<AccountRequest>('GET_LANGUAGE_PREF_REQUEST');
const dependentLanguagesRequest = creatorOf<DependentRequest>('DEPENDENT_LANGUAGES_REQUEST');

const educationLevelRequest = creatorOf<{ transaction?: string }>('EDUCATION_LEVEL_REQUEST');
/**
 * Compared exactly with an answer's type, so a different spelling or case would leave the
 * education level unread after a save.
 */
const EDUCATION = 'Education Level';

/** Who the member is: name, picture, languages, and the plan's voluntary questions. */
export const personCalls = {
  getMyAccountMemberDetail: {
    request: 'actionMyAccountMemberDetailRequest',
    success: 'actionMyAccountMemberDetailSuccess',
    failure: 'actionMyAccountMemberDetailFailure',
    keys: [
      'myAccountMemberDetailFetching',
      'myAccountMemberDetailSuccess',
      'myAccountMemberDetailError',
      'myAccountMemberDetailRequest',
    ],
    service: accountOperations.getMyAccountMemberDetail,
    passes: 'ok+innerData',
  },
  getMyAccountRELD: {
    request: 'actionMyAccountRELDRequest',
    success: 'actionMyAccountRELDSuccess',
    failure: 'actionMyAccountRELDFailure',
    keys: ['myAccountRELDFetching', 'myAccountRELDSuccess', 'myAccountRELDError', 'myAccountRELDRequest'],
    service: aboutMemberOperations.getMyAccountRELD,
    passes: 'ok+innerData',
  },
  /** The same for somebody else on the plan. */
  getDependentAnswers: {
    request: 'dependentAnswersRequest',
    success: 'dependentAnswersSuccess',
    failure: 'dependentAnswersFailure',
    keys: [
      'dependentAnswersFetching',
      'dependentAnswersSuccess',
      'dependentAnswersError',
      'dependentAnswersRequest',
    ],
    types: {} as { payload: DependentAnswersRequest },
    service: aboutMemberOperations.getMyAccountRELD,
    passes: 'ok+innerData',
  },
  updateEthnicityRace: {
    request: 'actionUpdateReldRequest',
    success: 'actionUpdateReldSuccess',
    failure: 'actionUpdateReldFailure',
    keys: ['updateReldFetching', 'updateReldSuccess', 'updateReldError'],
    types: {} as { payload: AccountRequest & { request: ChosenAnswer[] } },
    service: aboutMemberOperations.updateEthnicityRace,
    writes: 'sets',
    passes: 'ok+body',
    // A member's own update that includes an education answer leads to three requests, in this
    // order: answers, account, education level. The same update for a dependent leads to two: that
    // person's answers, then the education level.
    after: (answer: unknown, update: AnswerUpdate) => [
      ...readAnswersAgain(answer, update),
      // Saved with the others, but fetched by a request of its own.
      ...(update.request.some(({ type }) => type === EDUCATION) ? [educationLevelRequest({})] : []),
    ],
  },
  updateDisabilityInfo: {
    request: 'updateDisabilityRequest',
    success: 'updateDisabilitySuccess',
    failure: 'updateDisabilityFailure',
    keys: ['updateDisabilityFetching', 'updateDisabilitySuccess', 'updateDisabilityError'],
    service: aboutMemberOperations.updateDisabilityInfo,
    writes: 'sets',
    passes: 'ok+body',
    after: readAnswersAgain,
  },
  getEducationLevel: {
    request: 'educationLevelRequest',
    success: 'educationLevelSuccess',
    failure: 'educationLevelFailure',
    keys: ['educationLevelFetching', 'educationLevelSuccess', 'educationLevelError', 'educationRequest'],
    // Unwraps the payload, so the operation gets the transaction itself. The follow-up above sends
    // {}, which becomes undefined; the default does the same for a request without a payload.
    sends: ({ transaction }: { transaction?: string } = {}) => transaction,
    service: aboutMemberOperations.getEducationLevel,
  },
  getUserLanguagePreference: {
    request: 'getLanguagePrefRequest',
    success: 'getLanguagePrefSuccess',
    failure: 'getLanguagePrefFailure',
    keys: [
      'getLanguagePrefFetching',
      'getLanguagePrefSuccess',
      'getLanguagePrefFailure',
      'getLanguagePrefRequest',
    ],
    service: aboutMemberOperations.getLanguagePref,
    passes: 'ok+innerData',
  },
  getDependentLanguages: {
    request: 'dependentLanguagesRequest',
    success: 'dependentLanguagesSuccess',
    failure: 'dependentLanguagesFailure',
    keys: [
      'dependentLanguagesFetching',
      'dependentLanguagesSuccess',
      'dependentLanguagesError',
      'dependentLanguagesRequest',
    ],
    types: {} as { payload: DependentRequest },
    service: aboutMemberOperations.getLanguagePref,
    passes: 'ok+innerData',
  },
  setUserLanguagePreference: {
    request: 'setLanguagePrefRequest',
    success: 'setLanguagePrefSuccess',
    failure: 'setLanguagePrefFailure',
    keys: [
      'setLanguagePrefFetching',
      'setLanguagePrefSuccess',
      'setLanguagePrefFailure',
      'setLanguagePrefRequest',
    ],
    service: aboutMemberOperations.setLanguagePref,
    writes: 'sets',
    passes: 'ok+body',
    // The choice that was sent decides what to read, not the answer. The person number changes its
    // name on the way: personNumber "2" is requested as personNo "2".
    after: (_answer: unknown, { personNumber }: LanguageChoice) =>
      personNumber
        ? [dependentLanguagesRequest({ personNo: personNumber, dependentPersonFlag: true })]
        : [getLanguagePrefRequest({})],
  },
  getPhoto: {
    request: 'uploadPhotoRequest',
    success: 'uploadPhotoSuccess',
    failure: 'uploadPhotoFailure',
    keys: ['uploadPhotoFetching', 'uploadPhotoSuccess', 'uploadError'],
    service: accountOperations.getPhoto,
    gives: 'response',
    writes: 'sets',
  },
  deletePhoto: {
    request: 'deletePhotoRequest',
    success: 'deletePhotoSuccess',
    failure: 'deletePhotoFailure',
    keys: ['deletePhotoFetching', 'deletePhotoSuccess', 'deletePhotoError'],
    service: accountOperations.deletePhoto,
    gives: 'response',
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;
