/*
 * Builds the slice for questionnaires from two calls, one for the rules and one for the list.
 * Beside what they fill, the state has assessmentSuccess, which starts as null and which neither
 * call names among its keys.
 */
import { type AssessmentDetail, assessmentOperations } from '@/services/member/assessments';
import type { Envelope } from '@/services/response';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

/**
 * The list view passes these entries to useAnswer. The const assertion keeps their names as
 * literal types, while satisfies checks them against Call without widening them.
 */
export const assessmentCalls = {
  init: {
    request: 'actionAssessmentsInitRequest',
    success: 'actionAssessmentsInitSuccess',
    failure: 'actionAssessmentsInitFailure',
    keys: [
      'assessmentsInitFetching',
      'assessmentsInitSuccess',
      'assessmentsInitError',
      'assessmentsInitRequest',
    ],
    service: assessmentOperations.getAssessmentsInit,
  },
  list: {
    request: 'getAssessmentListRequest',
    success: 'getAssessmentListSuccess',
    failure: 'getAssessmentListFailure',
    keys: ['assessmentListFetching', 'assessmentListSuccess', 'assessmentListError', 'assessmentListRequest'],
    service: assessmentOperations.getAssessmentList,
  },
} as const satisfies Record<string, Call>;

/** Questionnaires about the member's health, and their progress. Nothing of this is stored on the device. */
export const assessment = makeSlice(
  'assessment',
  { state: { assessmentSuccess: null as Envelope<AssessmentDetail> | null }, calls: assessmentCalls },
  {},
);
