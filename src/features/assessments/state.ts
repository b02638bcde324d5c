import { type AssessmentDetail, assessmentOperations } from '@/services/member/assessments';
import type { Envelope } from '@/services/response';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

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

/** Questions about the member's health, and how far they have come with them. The device keeps nothing of it. */
export const assessment = makeSlice(
  'assessment',
  { state: { assessmentSuccess: null as Envelope<AssessmentDetail> | null }, calls: assessmentCalls },
  {},
);
