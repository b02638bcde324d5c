import { getCarePlanCarousel } from '@/services/byRoute/carePlan';
import { type CarePlanTask, carePlanOperations } from '@/services/member/carePlan';
import type { Call } from '@/slices/call';
import { wordlessFailure } from './answers';

/** A delegate may lack the right to care data. Like every other failure, this is reported. */
const careRules = {
  fails: wordlessFailure,
  delegates: 'reported',
  reports: 'An error has occurred',
} as const;

/** The member's tasks and messages about their health. */
export const careCalls = {
  getCarePlanCarousel: {
    request: 'getCarouselRequest',
    success: 'getCarouselSuccess',
    failure: 'getCarouselFailure',
    keys: ['carouselFetching', 'carouselSuccess', 'carouselError'],
    service: getCarePlanCarousel,
    passes: 'ok+body',
    ...careRules,
  },
  getCarePlanGenericCards: {
    request: 'getGenericCardsRequest',
    success: 'getGenericCardsSuccess',
    failure: 'getGenericCardsFailure',
    keys: ['genericCardsFetching', 'genericCardsSuccess', 'genericCardsError'],
    service: carePlanOperations.getCarePlanGenericCards,
    ...careRules,
  },
  deleteCarePlanTask: {
    request: 'deleteCarePlanTaskRequest',
    success: 'deleteCarePlanTaskSuccess',
    failure: 'deleteCarePlanTaskFailure',
    keys: ['deleteTaskFetching', 'deleteTaskSuccess', 'deleteTaskError'],
    service: carePlanOperations.deleteCarePlanTask,
    writes: 'sets',
    ...careRules,
  },
  getCarePlanLimitedList: {
    request: 'carePlanLimitedListRequest',
    success: 'carePlanLimitedListSuccess',
    failure: 'carePlanLimitedListFailure',
    keys: ['carePlanLimitedFetching', 'carePlanLimitedListSuccess', 'carePlanLimitedListError'],
    types: {} as { payload: undefined; result: readonly CarePlanTask[]; failure: undefined },
  },
  behavioralHealthRequest: {
    request: 'getBehavioralHealthRequest',
    success: 'getBehavioralHealthSuccess',
    failure: 'getBehavioralHealthFailure',
    keys: [
      'behavioralHealthFetching',
      'behavioralHealthSuccess',
      'behavioralHealthFailure',
      'behavioralHealthRequest',
    ],
    service: carePlanOperations.getCarePlanBehavioralHealth,
    passes: '200',
    gives: 'innerData',
    fails: 'problem',
  },
  behavioralHealthUpdateRequest: {
    request: 'postBehavioralHealthRequest',
    success: 'postBehavioralHealthSuccess',
    failure: 'postBehavioralHealthFailure',
    keys: [
      'behavioralHealthUpdateFetching',
      'behavioralHealthUpdateSuccess',
      'behavioralHealthUpdateFailure',
      'behavioralHealthUpdateRequest',
    ],
    service: carePlanOperations.postCarePlanBehavioralHealth,
    writes: 'sets',
    passes: '200',
    gives: 'innerData',
    fails: 'problem',
  },
} as const satisfies Record<string, Call>;
