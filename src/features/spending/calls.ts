/*
 * Describes the back end calls for spending as plain data, one entry per call. An entry joins the
 * names for request, success and failure with the state keys that the call uses and the service
 * operation behind it. Hooks such as `usePlanContent` pick an entry and hand it to `useAnswer`
 * together with a question.
 */
import { accumulatorOperations } from '@/services/member/accumulators';
import { benefitOperations } from '@/services/member/benefits';
import type { Call } from '@/slices/call';

/**
 * The four `keys` go by position: fetching, success, error, request. Keep that order in a new
 * entry, because the names alone don't follow one pattern: `accumulators` stands in the success
 * place. One text can be both a name and a key, as `accumulatorGraphSuccess` is. `satisfies`
 * checks the entries against `Call`, while `as const` keeps their exact types for lookups by name.
 * The three content entries share their names with the places in `usePlanContent`, so rename them
 * together.
 */
export const accumulatorCalls = {
  getAccumulatorPeopleListInit: {
    request: 'accumulatorInitRequest',
    success: 'accumulatorInitSuccess',
    failure: 'accumulatorInitFailure',
    keys: ['initFetching', 'initSuccess', 'initFailure', 'initRequest'],
    service: accumulatorOperations.getAccumulatorsInit,
    // Whatever the question holds, the result is undefined. The parameter is there only for its
    // type.
    sends: (_question: object) => undefined,
    gives: 'innerData',
  },
  benefitAccumulatorRequest: {
    request: 'benefitAccumulatorRequest',
    success: 'benefitAccumulatorSuccess',
    failure: 'benefitAccumulatorFailure',
    keys: ['benefitsAccumulatorFetching', 'accumulators', 'accumulatorError', 'accumulatorRequestData'],
    service: accumulatorOperations.getAccumulators,
    gives: 'innerData',
  },
  accumulatorCoveragePeriod: {
    request: 'accumulatorCoveragePeriodRequest',
    success: 'accumulatorCoveragePeriodSuccess',
    failure: 'accumulatorCoveragePeriodFailure',
    keys: [
      'accumulatorCoveragePeriodFetching',
      'accumulatorCoveragePeriodSuccess',
      'accumulatorCoveragePeriodError',
      'accumulatorCoveragePeriodRequest',
    ],
    service: benefitOperations.getCoveragePeriod,
    // The question is dropped here too, as for the list of people. This is the one entry with
    // `passes` instead of `gives`.
    sends: (_question: object) => undefined,
    passes: 'ok+body not -1',
  },
  accumulatorGraphData: {
    request: 'accumulatorGraphRequest',
    success: 'accumulatorGraphSuccess',
    failure: 'accumulatorGraphFailure',
    keys: [
      'accumulatorGraphFetching',
      'accumulatorGraphSuccess',
      'accumulatorGraphError',
      'accumulatorGraphRequestData',
    ],
    service: accumulatorOperations.getAccumulatorGraphData,
    gives: 'innerData',
  },
  accumulatorPlanBreakdown: {
    request: 'accumulatorPlanBreakdownRequest',
    success: 'accumulatorPlanBreakdownSuccess',
    failure: 'accumulatorPlanBreakdownFailure',
    keys: [
      'accumulatorPlanBreakdownFectching',
      'accumulatorPlanBreakdownSuccess',
      'accumulatorPlanBreakdownError',
      'planBreakDownRequestData',
    ],
    service: accumulatorOperations.getAccumulatorsPlanBreakdown,
    gives: 'innerData',
  },
  planActivityDonutContent: {
    request: 'planActivityDonutContentRequest',
    success: 'planActivityDonutContentSuccess',
    failure: 'planActivityDonutContentFailure',
    keys: [
      'planActivityDonutContentFetching',
      'planActivityDonutContentSuccess',
      'planActivityDonutContentError',
      'planActivityDonutContentRequest',
    ],
    service: accumulatorOperations.getPlanActivityDonutContent,
    gives: 'innerData',
  },
  planActivityFooterContent: {
    request: 'planActivityFooterContentRequest',
    success: 'planActivityFooterContentSuccess',
    failure: 'planActivityFooterContentFailure',
    keys: [
      'planActivityFooterContentFetching',
      'planActivityFooterContentSuccess',
      'planActivityFooterContentError',
      'planActivityFooterContentRequest',
    ],
    service: accumulatorOperations.getPlanActivityFooterContent,
    gives: 'innerData',
  },
  planBreakdownContent: {
    request: 'planBreakdownContentRequest',
    success: 'planBreakdownContentSuccess',
    failure: 'planBreakdownContentFailure',
    keys: [
      'planBreakdownContentFetching',
      'planBreakdownContentSuccess',
      'planBreakdownContentError',
      'planBreakdownContentRequest',
    ],
    service: accumulatorOperations.getPlanBreakdownContent,
    gives: 'innerData',
  },
} as const satisfies Record<string, Call>;
