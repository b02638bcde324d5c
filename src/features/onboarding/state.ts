/*
 * Defines the onboarding's part of the store as one table for makeSlice. It holds the completion
 * flags, the keys to save, and the back end calls with their action names and state keys; a null
 * in `keys` names no state key for that place. The last argument ties the completion actions to
 * flags, so `accountSetUpCompleted(true)` sets `accountSetUpFlag`. The selectors combine these
 * flags with the modules in `ubypInitSuccess`, so a task can count as done before the list is
 * loaded again. A new flag needs a starting value in `state`, and a place in `saves` if it is to
 * be kept.
 */
import { sendUserProperties } from '@/services/analytics';
import { featureInitOperations } from '@/services/member/featureInit';
import { type OnboardingInit, onboardingOperations } from '@/services/member/onboarding';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/** Without the tasks' names, it's unknown which of them are completed. */
const tellsTasks = (init: OnboardingInit | undefined) =>
  init?.data?.UbypVisibilityAndDisplayResponse?.modules?.every(({ name }) => name) ?? false;

/**
 * Ignores what went wrong: each call in this slice reports the same standard text, so screens
 * can't tell failures apart by it.
 */
const fails = () => STANDARD_FAILURE_TEXT;

/** What new members still have to do to get the most out of their plan. */
export const unboxYourPlan = makeSlice(
  'unboxYourPlan',
  {
    // Excludes the member's answers about their health, and the tour's data about their plan.
    saves: [
      'accountSetUpFlag',
      'exploreMyPlanFlag',
      'healthSurveyFlag',
      'selectPCPModuleFlag',
      'hraCompleteFlag',
      'ubypInitSuccess',
    ],
    /** Tasks that have been completed in the app before the back end confirms it. */
    state: {
      accountSetUpFlag: false,
      exploreMyPlanFlag: false,
      healthSurveyFlag: false,
      selectPCPModuleFlag: false,
      ageInModuleFlag: false,
      hraCompleteFlag: false,
    },
    calls: {
      getUbypInit: {
        request: 'ubypInitRequest',
        success: 'ubypInitSuccess',
        failure: 'ubypInitFailure',
        keys: ['ubypInitFetching', 'ubypInitSuccess', 'ubypInitFailure'],
        service: featureInitOperations.getFeatureInit,
        // Takes nothing from the caller, so each request for the list has the same content.
        sends: () => ({ classRoute: '/ubyp' }),
        // A successful reply is not enough: a single task without a name, or a reply without
        // `modules`, makes this false. An empty list passes, because `every` is true when there is
        // nothing to check. Letting a nameless task through would leave the selectors without a
        // flag to look up, and a task completed in the app would seem open.
        passes: ({ ok, data }) => ok && tellsTasks(data),
        // Here `data` is the whole body of the reply, which has a `data` field of its own. That is
        // why the selectors read `ubypInitSuccess?.data`.
        gives: ({ data }): OnboardingInit => data,
        // Takes the value that `gives` returns, so this `data` is the inner field, one level
        // deeper than in the two functions above.
        after: ({ data }: OnboardingInit) => {
          // The fallback keeps the property a string when the reply has no usage type, instead of
          // passing undefined to the analytics.
          sendUserProperties({ group_type: data?.benefitsUsageType ?? '' });
          // The list is empty because the work of this step is done by the call above.
          return [];
        },
        fails,
      },
      postRecordEvent: {
        request: 'postRecordEventRequest',
        success: 'postRecordEventSuccess',
        failure: 'postRecordEventFailure',
        keys: [null, null, null],
        service: onboardingOperations.postRecordEvent,
        writes: 'sets',
        fails,
      },
      getHRAQuestionaryRequest: {
        request: 'getQuestionaryRequest',
        success: 'getQuestionarySuccess',
        failure: 'getQuestionaryFailure',
        keys: ['questionaryFetching', 'questionaryData', 'questionaryError', 'questionaryRequest'],
        service: onboardingOperations.getHRAQuestionaryRequest,
        fails,
      },
      postHRAQuestionarySubmitRequest: {
        request: 'saveQuestionarySubmitRequest',
        success: 'saveQuestionarySubmitSuccess',
        failure: 'saveQuestionarySubmitFailure',
        keys: ['questionarySubmitFetching', null, null],
        service: onboardingOperations.postHRAQuestionarySubmitRequest,
        gives: 'nothing',
        writes: 'sets',
        fails,
      },
      getQuestionaryContentReq: {
        request: 'getQuestionaryContentRequest',
        success: 'getQuestionaryContentSuccess',
        failure: 'getQuestionaryContentFailure',
        keys: [
          'QuestionaryContentFetching',
          'QuestionaryContentData',
          'QuestionaryContentError',
          'QuestionaryContentRequest',
        ],
        service: onboardingOperations.getUbypPZNContentReq,
        fails,
      },
      getExploreMyPlanInit: {
        request: 'exploreMyPlanInitRequest',
        success: 'exploreMyPlanInitSuccess',
        failure: 'exploreMyPlanInitFailure',
        keys: [
          'exploreMyPlanInitFetching',
          'exploreMyPlanInitData',
          'exploreMyPlanInitError',
          'exploreMyPlanInitRequest',
        ],
        service: onboardingOperations.getExploreMyPlanInit,
        fails,
      },
      getProviderInit: {
        request: 'providerInitRequest',
        success: 'providerInitSuccess',
        failure: 'providerInitFailure',
        keys: ['providerInitFetching', 'providerInitData', 'providerInitError', 'providerInitRequest'],
        service: onboardingOperations.getProviderInit,
        fails,
      },
      getUbypProviderDetail: {
        request: 'actionUbypProviderDetailsRequest',
        success: 'actionUbypProviderDetailsSuccess',
        failure: 'actionUbypProviderDetailsFailure',
        keys: [
          'providerDetailsFetching',
          'providerDetailsData',
          'providerDetailsError',
          'providerDetailsRequest',
        ],
        service: onboardingOperations.getUbypProviderDetail,
        fails,
      },
      getUbypUrgentCare: {
        request: 'actionUrgentCareRequest',
        success: 'actionUrgentCareSuccess',
        failure: 'actionUrgentCareFailure',
        keys: ['urgentCareFetching', 'urgentCareData', 'urgentCareError', 'urgentCareRequest'],
        service: onboardingOperations.getUbypUrgentCare,
        fails,
      },
      getUrgentCarePharmacy: {
        request: 'actionUrgentCarePharmacyRequest',
        success: 'actionUrgentCarePharmacySuccess',
        failure: 'actionUrgentCarePharmacyFailure',
        keys: [
          'urgentCarePharmacyFetching',
          'urgentCarePharmacyData',
          'urgentCarePharmacyError',
          'urgentCarePharmacyRequest',
        ],
        service: onboardingOperations.getUrgentCarePharmacy,
        fails,
      },
      getUbypPZNContent: {
        request: 'getUbypContentRequest',
        success: 'getUbypContentSuccess',
        failure: 'getUbypContentFailure',
        keys: ['PZNContentFetching', 'PZNContentData', 'PZNContentError', 'PZNContentRequest'],
        service: onboardingOperations.getUbypPZNContent,
        fails,
      },
    },
  },
  {
    accountSetUpCompleted: 'accountSetUpFlag',
    exploreMyPlanCompleted: 'exploreMyPlanFlag',
    healthSurveyCompleted: 'healthSurveyFlag',
    selectPCPCompleted: 'selectPCPModuleFlag',
    hraCompleted: 'hraCompleteFlag',
  },
);
