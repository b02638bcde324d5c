import { SHARED_ANSWERS } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import {
  type CareLaunchInit,
  careLaunchpadOperations,
  type TaskQuery,
} from '@/services/member/careLaunchpad';
import { careManagementOperations } from '@/services/member/careManagement';
import type { CarePlanTaskUpdate } from '@/services/member/carePlan';
import { careTeamOperations } from '@/services/member/careTeam';
import type { ServiceResponse } from '@/services/response';
import { actionType, creatorOf } from '@/slices/actions';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

const saysSo = () => STANDARD_FAILURE_TEXT;

const loadTasks = creatorOf<TaskQuery>(actionType('getCareLaunchTasksRequest'));

/** What is done with here leaves the home too, once the plan has said yes; the list comes anew. */
function afterUpdate(_answer: unknown, update: CarePlanTaskUpdate & TaskQuery, root: object) {
  const gone = [...dashboard.read(root).limitedDeleteArr, { taskId: update.taskId || null }];
  return [
    dashboard.actions.changeLimitedDeleteArr(gone),
    ...(update.range?.length ? [loadTasks(update)] : []),
  ];
}

/** What would do the member good this year. Nothing of it stays on the device. */
export const careLaunchpad = makeSlice(
  'careLaunchpad',
  {
    state: {},
    shared: SHARED_ANSWERS,
    // Other pages have totals of their own under these names.
    private: ['rewardsDataSuccess', 'rewardsDataFailure'],
    calls: {
      careLaunchInit: {
        request: 'actionCareLaunchInit',
        success: 'actionCareLaunchInitSuccess',
        failure: 'actionCareLaunchInitFailure',
        keys: ['initFetching', 'initSuccess', 'initFailure', 'initRequest'],
        service: careLaunchpadOperations.clpInit,
        passes: ({ ok, data }: ServiceResponse<CareLaunchInit>) =>
          ok && Boolean(data?.data?.rulesData?.modules),
      },
      getCareLaunchTasks: {
        request: 'getCareLaunchTasksRequest',
        success: 'getCareLaunchTasksSuccess',
        failure: 'getCareLaunchTasksFailure',
        keys: [
          'careLaunchTasksFetching',
          'careLaunchTasksSuccess',
          'careLaunchTasksError',
          'careLaunchTasksRequestData',
        ],
        service: careLaunchpadOperations.getCareLaunchTasks,
        fails: saysSo,
      },
      getCareLaunchFilter: {
        request: 'getCareLaunchFilterRequest',
        success: 'getCareLaunchFilterSuccess',
        failure: 'getCareLaunchFilterFailure',
        keys: [
          'careLaunchFilterFetching',
          'careLaunchFilterSuccess',
          'careLaunchFilterError',
          'careLaunchFilterRequestData',
        ],
        service: careLaunchpadOperations.getCareLaunchFilter,
        fails: saysSo,
      },
      deleteCareLaunchTask: {
        request: 'deleteCareLaunchTaskRequest',
        success: 'deleteCareLaunchTaskSuccess',
        failure: 'deleteCareLaunchTaskFailure',
        keys: ['deleteTaskFetching', 'deleteTaskSuccess', 'deleteTaskError'],
        service: careLaunchpadOperations.deleteCareLaunchTask,
        writes: true,
        after: afterUpdate,
        fails: saysSo,
      },
      postMTMOptoutRequest: {
        request: 'postMTMOptoutRequest',
        success: 'postMTMOptoutSuccess',
        failure: 'postMTMOptoutFailure',
        keys: ['MTMOptoutFetching', 'MTMOptoutSuccess', 'MTMOptoutError'],
        service: careLaunchpadOperations.postMTMOptOut,
        writes: true,
      },
      getCareLaunchEligibility: {
        request: 'actionCareLaunchEligibilityRequest',
        success: 'actionEligibilitySuccess',
        failure: 'actionEligibilityFailure',
        keys: ['eligibilityFetching', 'eligibilitySuccess', 'eligibilityError', 'eligibilityRequest'],
        service: careManagementOperations.getCareEligibility,
        fails: saysSo,
      },
      getCareLaunchScheduledCalls: {
        request: 'getCareLaunchScheduledCallsRequest',
        success: 'actionScheduledCallsSuccess',
        failure: 'actionScheduledCallsFailure',
        keys: [
          'scheduledCallsFetching',
          'scheduledCallsSuccess',
          'scheduledCallsError',
          'scheduledCallsRequest',
        ],
        service: careManagementOperations.getScheduledCalls,
        fails: saysSo,
      },
      getCareLaunchRewardsRequest: {
        request: 'getCareLaunchRewardsRequest',
        success: 'rewardsDataSuccess',
        failure: 'rewardsDataFailure',
        keys: ['rewardsDataFetching', 'rewardsData', 'rewardsDataError', 'rewardsRequest'],
        service: careLaunchpadOperations.getCareLaunchRewardsRequest,
        fails: saysSo,
      },
      getPrescriptions: {
        request: 'getPrescriptionsRequest',
        success: 'actionGetPrescriptionsSuccess',
        failure: 'actionGetPrescriptionsFailure',
        keys: [
          'getPrescriptionsFetching',
          'getPrescriptionsSuccess',
          'getPrescriptionsFailure',
          'getPrescriptionsRequest',
        ],
        service: careLaunchpadOperations.getActivePrescriptions,
        gives: 'innerData',
      },
      virtualHealthRequest: {
        request: 'virtualHealthRequest',
        success: 'actionVirtualHealthSuccess',
        failure: 'actionVirtualHealthFailure',
        keys: ['virtualHealthFetching', 'virtualHealthSuccess', 'virtualHealthError'],
        service: careTeamOperations.careTeamUpdateVirtualHealthRequest,
        gives: 'innerData',
        fails: saysSo,
      },
      getHealthCenterAgeInContent: {
        request: 'getHealthCenterAgeInContentRequest',
        success: 'getHealthCenterAgeInContentSuccess',
        failure: 'getHealthCenterAgeInContentFailure',
        keys: [
          'HealthCenterAgeInContentFetching',
          'HealthCenterAgeInContentSuccess',
          'HealthCenterAgeInContentFailure',
          'HealthCenterAgeInContentRequest',
        ],
        service: careLaunchpadOperations.getHealthCenterAgeInContent,
      },
      getStickyContent: {
        request: 'getStickyContentRequest',
        success: 'getStickyContentSuccess',
        failure: 'getStickyContentFailure',
        keys: [
          'stickyContentFetching',
          'stickyContentSuccess',
          'stickyContentFailure',
          'stickyContentRequest',
        ],
        service: careLaunchpadOperations.getStickyContent,
      },
    },
  },
  {},
);
