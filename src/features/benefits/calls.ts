/*
 * Describes the back-end calls of the benefits pages as data: the service operation, the names for
 * request, success and failure, and four state keys. Optional fields say what part of the question
 * is sent, when a response passes, what is kept of it and how a failure is worded. Five calls
 * share read; the others have their own rules or are imported whole. A screen hands an entry to a
 * hook such as useAnswer together with its question, as the benefits video does.
 */
import { getUbypPZNContentReq } from '@/member/chosenContent';
import { headingOf } from '@/member/plan/memberInfo';
import { accumulatorOperations } from '@/services/member/accumulators';
import { type BenefitSuggestion, benefitOperations, type CoveragePeriod } from '@/services/member/benefits';
import { type ContentItem, contentOperations } from '@/services/member/content';
import type { Language } from '@/services/member/session';
import { videoOperations } from '@/services/member/videos';
import type { Envelope, ServiceResponse } from '@/services/response';
import { getReasonMessage, standardFailure } from '@/slices/answers';
import type { Call } from '@/slices/call';

/**
 * The back end answers in the language that it has stored, so the question includes the language: after a change, it is
 * asked again.
 */
interface Question {
  language: Language;
}

/**
 * The codes are strings, so the zeros count: "000" has a message here, "0" has none.
 */
const REASONS = { '000': 'Success', '-1': 'Data not found.' };

/**
 * The outer data is the body of the response, the inner one its content. A failure may lack
 * either; the code is then undefined, and getReasonMessage gets it like that.
 */
const withReason = (response: ServiceResponse<{ data?: { responseCode?: string } }>) =>
  standardFailure(response, getReasonMessage(REASONS, response.data?.data?.responseCode));

/** Some answers are -1 if there is no data. These count as failures. */
const dataOf = <Data>({ data }: ServiceResponse<Envelope<Data>>) => data?.data;

/**
 * The item's name becomes the page title, while the header comes from headingOf. The rest of the
 * item is dropped.
 */
const cardOf = (item: ContentItem) => ({
  visible: item.visible,
  pageTitle: item.name,
  header: headingOf(item),
});

/**
 * Entries spread this first, so a field written after it wins. The benefitsRequest entry relies on
 * that: its own sends replaces the one here and passes on the contract. If the spread came last,
 * the contract would no longer be sent.
 */
const read = {
  // The language tells one question from another but isn't itself sent.
  sends: (_question: Question) => undefined,
  gives: 'innerData',
  fails: withReason,
  raisesServiceError: true,
} as const satisfies Partial<Call>;

/**
 * The four keys of an entry are told apart by their place: under way, answer, error, request.
 * Names follow no single pattern, so copy them exactly. The closing "as const satisfies" checks
 * the entries against Call and still keeps their literal names as types; an annotation with
 * Record<string, Call> would lose them, and a misspelled entry name would no longer be noticed
 * where it is used.
 */
export const benefitCalls = {
  getBenefitsInit: {
    ...read,
    request: 'benefitsInitRequest',
    success: 'benefitsInitSuccess',
    failure: 'benefitsInitFailure',
    keys: ['initFetching', 'initSuccess', 'initError', 'initRequest'],
    service: benefitOperations.getBenefitsInit,
  },
  getBenefitsInitForRelationshipList: {
    ...read,
    request: 'benefitsInitRequestForRelationshipList',
    success: 'benefitsInitSuccessForRelationshipList',
    failure: 'benefitsInitFailureForRelationshipList',
    keys: [
      'initFetchingForRelationshipList',
      'initSuccessForRelationshipList',
      'initErrorForRelationshipList',
      'initRequestForRelationshipList',
    ],
    service: benefitOperations.getBenefitsInitForRelationshipList,
  },
  benefitsRequest: {
    ...read,
    request: 'benefitsRequest',
    success: 'benefitsSuccess',
    failure: 'benefitsFailure',
    keys: ['fetching', 'benefits', 'error', 'benefitsRequest'],
    service: benefitOperations.getBenefits,
    /** On the older platform, the request names the contract. */
    sends: ({ contractId }: Question & { contractId?: string }) => contractId,
  },
  getCoveragePeriod: {
    request: 'benefitCoveragePeriodRequest',
    success: 'benefitCoveragePeriodSuccess',
    failure: 'benefitCoveragePeriodFailure',
    keys: ['coveragePeroidFetching', 'coveragePeroid', 'coveragePeroidError', 'coveragePeroidRequest'],
    service: benefitOperations.getCoveragePeriod,
    // Takes any object and not a Question, so this call can be made without a language.
    sends: (_question: object) => undefined,
    passes: 'ok+body not -1',
    gives: dataOf<CoveragePeriod>,
  },
  benefitKeywordSearch: {
    request: 'benefitKeywordRequest',
    success: 'benefitKeywordSuccess',
    failure: 'benefitKeywordFailure',
    keys: ['keywordFetching', 'keywordSuccess', 'keywordError', 'keywordRequest'],
    service: benefitOperations.getKeywordSearch,
    passes: 'ok+body not -1',
    gives: dataOf<{ suggestions: BenefitSuggestion[] }>,
  },
  getBenefitAccumulatorRequest: {
    request: 'benefitsAccumulatorRequest',
    success: 'benefitsAccumulatorSuccess',
    failure: 'benefitsAccumulatorFailure',
    keys: [
      'benefitsAccumulatorFetching',
      'benefitsAccumulatorSuccess',
      'benefitsAccumulatorError',
      'accumulatorRequestData',
    ],
    service: accumulatorOperations.getAccumulators,
    gives: 'innerData',
    fails: withReason,
  },
  getDentalBenefitsInit: {
    ...read,
    request: 'dentalBenefitsInitRequest',
    success: 'dentalBenefitsInitSuccess',
    failure: 'dentalBenefitsInitFailure',
    keys: ['dentalInitFetching', 'dentalInitSuccess', 'dentalInitError', 'dentalInitRequest'],
    service: benefitOperations.getDentalInit,
  },
  getDentalBenefits: {
    ...read,
    request: 'dentalBenefitsRequest',
    success: 'dentalBenefitsSuccess',
    failure: 'dentalBenefitsFailure',
    keys: ['dentalFetching', 'listSucess', 'listFailure', 'dentalRequest'],
    service: benefitOperations.getDentalCoverage,
  },
  getSundaySkyBenefitsContent: {
    request: 'sundaySkyContentBenefitsRequest',
    success: 'sundaySkyContentBenefitsSuccess',
    failure: 'sundaySkyContentBenefitsFailure',
    keys: [
      'SundaySkyContentBenefitsFetching',
      'SundaySkyContentBenefitsSuccess',
      'SundaySkyContentBenefitsError',
      'SundaySkyContentBenefitstRequest',
    ],
    service: contentOperations.getAgeInContent,
    // A response without data gives an empty list and not undefined, so that no cards and missing
    // data look the same to a reader of the state.
    gives: ({ data }: ServiceResponse<Envelope<ContentItem[]>>) => (data?.data ?? []).map(cardOf),
  },
  getUbypPZNContentReq,
  getUserSundaySkyVideoUUID: {
    request: 'benefitsSundaySkyVideoDataRequest',
    success: 'benefitsSundaySkyVideoDataSuccess',
    failure: 'benefitsSundaySkyVideoDataFailure',
    keys: [
      'sundaySkyVideoDataFetching',
      'sundaySkyVideoDataSuccess',
      'sundaySkyVideoDataFailure',
      'sundaySkyVideoDataRequest',
    ],
    service: videoOperations.getSundaySkyVideoData,
    // Nothing of the question is sent, which is why the video screen can ask with an empty object.
    sends: (_question: object) => undefined,
    passes: 'ok+innerData',
    gives: 'innerData',
  },
} as const satisfies Record<string, Call>;
