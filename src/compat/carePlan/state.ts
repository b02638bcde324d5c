/*
 * Builds the care plan state of the older homes from a table of calls, each naming its three
 * actions and the state keys for progress, result and error. Some rows are taken over from the
 * dashboard's `careCalls`, so one dispatched request can fill both slices. The rows with a service
 * of their own share one set of failure rules. The two list requests are answered by flows
 * registered at the end, which dispatch a constant list as the success.
 */
import { careCalls } from '@/member/dashboard/careCalls';
import { getLanguageContent } from '@/member/texts';
import { type CarePlanTask, carePlanOperations } from '@/services/member/carePlan';
import { featureInitOperations } from '@/services/member/featureInit';
import type { ServiceResponse } from '@/services/response';
import type { Creator } from '@/slices/actions';
import { getReasonMessage } from '@/slices/answers';
import { type FlowTools, flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { LIMITED_LIST } from './limitedList';

/**
 * Looks for the code at `data.data.responseCode` of the answer; if a level is missing, the code is
 * undefined and the general service error is used. Codes -1 and -2 lead to the same text, and the
 * number -2 finds the key '-2'.
 */
function reasonText(response: ServiceResponse<{ data?: { responseCode?: unknown } }>, root: object): string {
  const { general, serviceMsgs } = getLanguageContent(root);
  const reasons = { '-1': serviceMsgs.somethingWrong, '-2': serviceMsgs.somethingWrong };
  return getReasonMessage(reasons, response.data?.data?.responseCode, general.serviceError);
}

/**
 * `as const` keeps 'reported' a literal type; as a plain string it would lose that when spread
 * into the rows.
 */
const rules = { fails: reasonText, delegates: 'reported', reports: 'An error has occurred' } as const;

/** The care plan of the older homes. It shares the calls for cards with the newer ones: one request serves both. */
export const carePlan = makeSlice(
  'carePlan',
  {
    state: {
      deletedIdIndex: null as number | null,
      limitedDeleteArr: [] as readonly { taskId: string | null }[],
      carePlanLimitedListSuccess: [] as readonly CarePlanTask[],
    },
    shared: ['changeDeletedIdIndex', 'changeLimitedDeleteArr'],
    calls: {
      getCarePlanCarousel: careCalls.getCarePlanCarousel,
      getCarePlanGenericCards: careCalls.getCarePlanGenericCards,
      deleteCarePlanTask: careCalls.deleteCarePlanTask,
      getCarePlanLimitedList: careCalls.getCarePlanLimitedList,
      getCarePlan: {
        request: 'carePlanListRequest',
        success: 'carePlanListSuccess',
        failure: 'carePlanListFailure',
        keys: [null, 'carePlanListSuccess', null],
        types: {} as { payload: undefined; result: readonly CarePlanTask[]; failure: undefined },
      },
      getCarePlanTasks: {
        request: 'getCarePlanTasksRequest',
        success: 'getCarePlanTasksSuccess',
        failure: 'getCarePlanTasksFailure',
        keys: ['carePlanTasksFetching', 'carePlanTasksSuccess', 'carePlanTasksError'],
        service: carePlanOperations.getCarePlanTasks,
        ...rules,
      },
      getCarePlanFilter: {
        request: 'getCarePlanFilterRequest',
        success: 'getCarePlanFilterSuccess',
        failure: 'getCarePlanFilterFailure',
        keys: ['carePlanFilterFetching', 'carePlanFilterSuccess', 'carePlanFilterError'],
        service: carePlanOperations.getCarePlanFilter,
        ...rules,
      },
      getCarePlanInit: {
        request: 'actionCarePlanInitRequest',
        success: 'actionCarePlanInitSuccess',
        failure: 'actionCarePlanInitError',
        keys: ['carePlanInitFetching', 'carePlanInitSuccess', 'carePlanInitError'],
        service: featureInitOperations.getFeatureInit,
        // Takes no argument, so whatever the request carries is left out and the route is the same
        // each time.
        sends: () => ({ classRoute: '/careplan' }),
        raisesServiceError: true,
        ...rules,
      },
    },
  },
  { changeDeletedIdIndex: 'deletedIdIndex', changeLimitedDeleteArr: 'limitedDeleteArr' },
);

/**
 * These are action creators. The state has fields called `carePlanLimitedListSuccess` and
 * `carePlanListSuccess` too, which hold the lists.
 */
const { carePlanLimitedListRequest, carePlanLimitedListSuccess, carePlanListRequest, carePlanListSuccess } =
  carePlan.actions;

/**
 * Makes a flow that ignores its request and passes the shared constant to the given success
 * action. Nothing is awaited and there is no failure branch.
 */
const giveLimitedList =
  (success: Creator<readonly CarePlanTask[]>) =>
  async (_request: undefined, { dispatch }: FlowTools) => {
    dispatch(success(LIMITED_LIST));
    return undefined;
  };

// Registration happens as the module loads. The two flows differ only in the success action, and
// so in the field that receives the list.
flow(carePlanLimitedListRequest, giveLimitedList(carePlanLimitedListSuccess));
flow(carePlanListRequest, giveLimitedList(carePlanListSuccess));
