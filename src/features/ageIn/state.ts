/*
 * Declares the planning center's slice: a table of calls, each naming its request, success and
 * failure actions, the state keys it fills and the service it uses. block builds the entries of
 * five content blocks from one name, and they all go through postAgeInHeaderRequest, so a change
 * to that service touches each of them. Where a block differs, the entry spreads block first and
 * then overrides a field; the other order would lose the override. Quiz and checklist answers have
 * checks of their own in passes. Saving the quiz names readAgain as its after step, which builds
 * one request for the quiz and one for the checklist, so those two type strings must keep matching
 * the calls they mean.
 */
import { ageInOperations } from '@/services/member/ageIn';
import { creatorOf } from '@/slices/actions';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { hasChecklist, shapeChecklist } from './checklist/shapeChecklist';

/**
 * Ignores whatever it is given, so these calls end with the same text however they failed.
 * productEnrollmentRequest is the exception: it puts 'problem' in place of this function. The
 * constant is read when the function runs, not while the modules are still loading.
 */
const fails = () => STANDARD_FAILURE_TEXT;

/** Changed answers lead to a different checklist, so both are loaded again. */
const readAgain = () =>
  ['GET_QUIZ_INFO_REQUEST', 'GET_STANDARD_CHECKLIST_REQUEST'].map(type => creatorOf(type)({}));

/** The editors' content is loaded in blocks, so that a failure only affects one of them. */
const block = <const Name extends string>(name: Name) =>
  ({
    request: `${name}Request`,
    success: `${name}Success`,
    failure: `${name}Failure`,
    keys: [`${name}Fetching`, `${name}Success`, `${name}Error`, `${name}Request`],
    service: ageInOperations.postAgeInHeaderRequest,
    passes: 'ok+innerData',
    fails,
  }) as const satisfies Call;

/** The planning center, for members who will soon have Medicare. */
export const ageInModule = makeSlice(
  'ageInModule',
  {
    state: {},
    calls: {
      ageInInit: {
        request: 'ageInInitRequest',
        success: 'ageInInitSuccess',
        failure: 'ageInInitFailure',
        keys: ['ageInInitFetching', 'ageInInitSuccess', 'ageInInitError', 'ageInInitRequest'],
        service: ageInOperations.getMedicareAgeInInit,
        passes: 'ok+body',
        fails,
      },
      postAgeInHeader: {
        ...block('postAgeInHeader'),
        keys: ['AgeInHeaderFetching', 'AgeInHeaderData', 'AgeInHeaderError', 'ageInHeaderRequest'],
      },
      medicareMadeEasier: block('medicareMadeEasier'),
      agentAdvisorRequest: block('agentAdvisor'),
      valuePropositionRequest: block('valueProposition'),
      productEnrollmentRequest: { ...block('productEnrollment'), fails: 'problem' },
      getQuizInfo: {
        request: 'getQuizInfoRequest',
        success: 'getQuizInfoSuccess',
        failure: 'getQuizInfoFailure',
        keys: ['quizInfoFetching', 'quizInfoData', 'quizInfoError', 'quizInfoRequest'],
        service: ageInOperations.getQuizInfoResponse,
        // An answer without this list doesn't say whether the member has answered anything, so it counts as a failure.
        passes: ({ ok, data }) => ok && Array.isArray(data?.questionnaire),
        fails,
      },
      postSaveQuiz: {
        request: 'postSaveQuizRequest',
        success: 'postSaveQuizSuccess',
        failure: 'postSaveQuizFailure',
        keys: ['saveQuizFetching', null, null],
        service: ageInOperations.postQuizResponse,
        gives: 'innerData',
        fails,
        writes: 'sets',
        after: readAgain,
      },
      postUpdatePopUp: {
        request: 'postUpdatePopUpRequest',
        success: 'postUpdatePopUpSuccess',
        failure: 'postUpdatePopUpFailure',
        keys: ['UpdatePopUpFetching', 'UpdatePopUpData', 'UpdatePopUpError'],
        service: ageInOperations.postUpdatePopupStatus,
        gives: 'innerData',
        fails,
        writes: 'sets',
      },
      getStandardChecklist: {
        request: 'getStandardChecklistRequest',
        success: 'getStandardChecklistSuccess',
        failure: 'getStandardChecklistFailure',
        keys: ['checklistFetching', 'checklistSuccess', 'checklistError', 'checklistRequest'],
        service: ageInOperations.getStandardChecklistResponse,
        // An ok answer alone is not enough, because shapeChecklist needs something to shape. The
        // order matters too: hasChecklist doesn't look at the data of an answer that isn't ok.
        passes: ({ ok, data }) => ok && hasChecklist(data),
        // Readers of this call get the shaped checklist, not the data as the service sent it.
        // hasChecklist and shapeChecklist have to agree on what a usable answer is, so change them
        // together.
        gives: ({ data }) => shapeChecklist(data),
        fails,
      },
      postStandardChecklist: {
        request: 'postStandardChecklistRequest',
        success: 'postStandardChecklistSuccess',
        failure: 'postStandardChecklistFailure',
        keys: ['saveChecklistFetching', 'saveChecklistSuccess', 'saveChecklistError'],
        service: ageInOperations.postStandardChecklistResponse,
        gives: 'innerData',
        fails,
        writes: 'sets',
      },
      postAgeInRecordEvent: {
        request: 'postAgeInRecordEventRequest',
        success: 'postAgeInRecordEventSuccess',
        failure: 'postAgeInRecordEventFailure',
        keys: [null, null, null],
        service: ageInOperations.postAgeInRecordEvent,
        sideBySide: true,
        fails,
      },
    },
  },
  {},
);
