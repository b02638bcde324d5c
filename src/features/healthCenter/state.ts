/*
 * Declares the health center's slice: for each service call, the names of its actions, the state
 * keys for its progress and answer, and special rules for success, failure and follow-ups. A page
 * asks with a request action and reads the result from the keys. When a dismissal or an opt-out
 * succeeds, its `after` function returns further actions, which record the task's id here and in
 * the dashboard. useCareTasks hides tasks with recorded ids, so a finished task disappears even
 * while the loaded list still contains it. Scheduled calls are also shared with careManagement, so
 * both slices know the same answer.
 */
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
import { documentOperations } from '@/services/member/documents';
import type { ServiceResponse } from '@/services/response';
import { actionType, creatorOf } from '@/slices/actions';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/**
 * Ignores whatever it is given, so the calls that use it for `fails` have one standard text
 * instead of a message that depends on the failure.
 */
const saysSo = () => STANDARD_FAILURE_TEXT;

/**
 * Made from the action's name, because careLaunchpad is defined further down and reading its
 * actions here would throw while the module loads. The name must therefore stay the same as the
 * `request` of getCareLaunchTasks.
 */
const loadTasks = creatorOf<TaskQuery>(actionType('getCareLaunchTasksRequest'));

/** Builds the request in a consistent order, so that identical lists share their latest answer. */
export const taskQuery = ({
  selectedCategories = [],
  selectedConditions = [],
  selectedStatus = [],
  range = [0, 30],
}: TaskQuery): TaskQuery => ({ selectedCategories, selectedConditions, selectedStatus, range });

/**
 * An id can be null, because `leave` turns an empty or missing id into null. Such an entry hides
 * no task on the pages, as useCareTasks has already dropped tasks without an id.
 */
type TaskIds = readonly { taskId: string | null }[];

/** Removes a finished task from all lists and the home, once the plan has confirmed it. */
const leave = (taskId: string | null, root: object) => [
  creatorOf<string | null>(`careLaunchpad/${actionType('takeOffLists')}`)(taskId || null),
  dashboard.actions.changeLimitedDeleteArr([
    ...dashboard.read(root).limitedDeleteArr,
    { taskId: taskId || null },
  ]),
];

/**
 * Runs with the original request, which carries both the task's ids and the page's filters. With
 * range [0, 30] it returns three actions: two that record the id and one that loads the list
 * again. With an empty or missing range it returns just the first two. taskQuery picks only the
 * four filter fields from the update, so ids, status and comment don't get into the list request,
 * and the reload has the same form as the request that useCareTasks made.
 */
const afterUpdate = (_answer: unknown, update: CarePlanTaskUpdate & TaskQuery, root: object) => [
  ...leave(update.taskId, root),
  ...(update.range?.length ? [loadTasks(taskQuery(update))] : []),
];

/** The plan's request swaps the task's two ids. */
const afterOptOut = (_answer: unknown, { instanceId }: { instanceId: string | null }, root: object) =>
  leave(instanceId, root);

/** Tasks for the health of everybody on the plan. Nothing of this is stored on the device. */
export const careLaunchpad = makeSlice(
  'careLaunchpad',
  {
    state: { limitedDeleteArr: [] as TaskIds },
    shared: SHARED_ANSWERS,
    // Other pages have different totals with these names.
    private: ['rewardsDataSuccess', 'rewardsDataFailure'],
    calls: {
      careLaunchInit: {
        request: 'actionCareLaunchInit',
        success: 'actionCareLaunchInitSuccess',
        failure: 'actionCareLaunchInitFailure',
        keys: ['initFetching', 'initSuccess', 'initFailure', 'initRequest'],
        service: careLaunchpadOperations.clpInit,
        // A successful status alone isn't enough, since useCareStart finds the visible parts of a
        // page in these modules. An empty array passes, because Boolean([]) is true: the health
        // center then opens with its optional parts hidden. With { rulesData: {} } the call counts
        // as failed and initSuccess stays null.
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
        delegates: true,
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
        delegates: true,
        fails: saysSo,
      },
      deleteCareLaunchTask: {
        request: 'deleteCareLaunchTaskRequest',
        success: 'deleteCareLaunchTaskSuccess',
        failure: 'deleteCareLaunchTaskFailure',
        keys: ['deleteTaskFetching', 'deleteTaskSuccess', 'deleteTaskError'],
        service: careLaunchpadOperations.deleteCareLaunchTask,
        writes: 'sets',
        after: afterUpdate,
        fails: saysSo,
      },
      postMTMOptoutRequest: {
        request: 'postMTMOptoutRequest',
        success: 'postMTMOptoutSuccess',
        failure: 'postMTMOptoutFailure',
        keys: ['MTMOptoutFetching', 'MTMOptoutSuccess', 'MTMOptoutError'],
        service: careLaunchpadOperations.postMTMOptOut,
        writes: 'sets',
        after: afterOptOut,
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
        delegates: true,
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
      /** The member's care plan is kept only by the page that shows it. */
      getDSNPDocumentId: {
        request: 'getDSNPDocumentRequest',
        success: 'getDSNPDocumentSuccess',
        failure: 'getDSNPDocumentFailure',
        keys: ['DSNPDocumentFetching', null, 'DSNPDocumentError', 'DSNPDocumentRequest'],
        service: documentOperations.getDocumentFormsDetail,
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
  {
    // Adds to the earlier ids instead of replacing them, so tasks removed one after the other all
    // stay hidden: [T1] and then T2 gives [T1, T2]. A repeated id changes nothing on the pages,
    // because useCareTasks only checks whether some entry matches. `leave` reaches this through a
    // type built from the slice's name and this key, so renaming either one means changing it
    // there, too.
    takeOffLists: (taskId: string | null, { limitedDeleteArr }) => ({
      limitedDeleteArr: [...limitedDeleteArr, { taskId }],
    }),
  },
);
