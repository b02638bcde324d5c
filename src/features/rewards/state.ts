import { getUbypPZNContentReq } from '@/member/chosenContent';
import { careLaunchpadOperations } from '@/services/member/careLaunchpad';
import { featureInitOperations } from '@/services/member/featureInit';
import { rewardsOperations } from '@/services/member/rewards';
import { makeSlice } from '@/slices/makeSlice';
import type { Redeemed } from './total';

/** The rewards that members earn for healthy activities, and how they were used. */
export const rewardsDigital = makeSlice(
  'rewardsDigital',
  {
    state: {
      /** The latest redemption that the plan has confirmed. It may appear in the plan's records later. */
      redeemed: null as Redeemed | null,
    },
    calls: {
      getNewRewardsInit: {
        request: 'getNewRewardsInitRequest',
        success: 'getNewRewardsInitSuccess',
        failure: 'getNewRewardsInitFailure',
        keys: [
          'newRewardsInitFetching',
          'newRewardsInitSuccess',
          'newRewardsInitError',
          'newRewardsInitRequestData',
        ],
        service: rewardsOperations.getNewRewardsInit,
        sends: (_nothing: object) => undefined,
      },
      postNewRewards: {
        request: 'postNewRewardsRequest',
        success: 'postNewRewardsSuccess',
        failure: 'postNewRewardsFailure',
        keys: [
          'postNewRewardsFetching',
          'postRewardsSuccess',
          'postNewRewardsFailure',
          'postRewardsRequestData',
        ],
        service: rewardsOperations.postNewRewards,
      },
      getRewardTaskInit: {
        request: 'getRewardsTaskInitRequest',
        success: 'getRewardsTaskInitSuccess',
        failure: 'getRewardsTaskInitFailure',
        keys: [
          'rewardsTaskInitFetching',
          'rewardsTaskInitSuccess',
          'rewardsTaskInitError',
          'rewardsTaskInitRequestData',
        ],
        service: rewardsOperations.getRewardTaskInit,
      },
      getRewardsTasks: {
        request: 'getRewardsTasksRequest',
        success: 'getRewardsTasksSuccess',
        failure: 'getRewardsTasksFailure',
        keys: ['rewardsTasksFetching', 'rewardsTasksSuccess', 'rewardsTasksError', 'rewardsTasksRequestData'],
        service: careLaunchpadOperations.getCareLaunchTasks,
      },
      getRewardsFilter: {
        request: 'getRewardsFilterRequest',
        success: 'getRewardsFilterSuccess',
        failure: 'getRewardsFilterFailure',
        keys: [
          'rewardsFilterFetching',
          'rewardsFilterSuccess',
          'getRewardsFilterFailure',
          'rewardsFilterRequestData',
        ],
        service: rewardsOperations.getRewardsFilter,
      },
      putRewardsActivation: {
        request: 'putRewardsActivationRequest',
        success: 'putRewardsActivationSuccess',
        failure: 'putRewardsActivationFailure',
        keys: ['rewardsActivationFetching', 'rewardsActivationSuccess', 'rewardsActivationError'],
        service: rewardsOperations.putRewardsActivation,
        writes: 'sets',
      },
      rewardsRedemption: {
        request: 'rewardsRedemptionRequest',
        success: 'rewardsRedemptionSuccess',
        failure: 'rewardsRedemptionFailure',
        keys: ['redemptionFetching', 'redemptionSuccess', 'redemptionError'],
        service: rewardsOperations.rewardsRedemption,
        passes: 'ok+innerData',
        writes: 'adds',
        shownBy: 'postNewRewardsSuccess',
      },
      getCelebrations: {
        request: 'getCelebrationsRequest',
        success: 'getCelebrationsSuccess',
        failure: 'getCelebrationsFailure',
        keys: ['celebrationsFetching', 'celebrationsSuccess', 'celebrationsError', 'celebrationsRequestData'],
        service: rewardsOperations.getCelebrations,
      },
      updateCelebrations: {
        request: 'updateCelebrationsRequest',
        success: 'updateCelebrationsSuccess',
        failure: 'updateCelebrationsFailure',
        keys: ['celebrationStatusFetching', 'celebrationStatusSuccess', 'celebrationStatusError'],
        service: rewardsOperations.updateCelebrations,
        writes: 'sets',
      },
      getUbypPZNContentReq,
      getRewardInit: {
        request: 'rewardInitRequest',
        success: 'rewardInitSuccess',
        failure: 'rewardInitFailure',
        keys: ['rewardInitFetching', 'rewardInitSuccess', 'rewardInitFailure', 'rewardInitRequest'],
        service: featureInitOperations.getFeatureInit,
        sends: (_nothing?: object) => ({ classRoute: '/dashboard/rewards' }),
      },
      postRewardsRequest: {
        request: 'actionPostRewardsRequest',
        success: 'actionRewardsSuccess',
        failure: 'actionRewardsFailure',
        keys: ['postRewardsFetching', 'rewardsData', 'rewardsDataError', 'postRewardsRequest'],
        service: rewardsOperations.postRewardsCallRequest,
      },
      getRewardsDataRequest: {
        request: 'actionRewardsRequest',
        success: 'actionRewardsSuccess',
        failure: 'actionRewardsFailure',
        keys: ['rewardsDataFetching', 'rewardsData', 'rewardsDataError'],
        service: rewardsOperations.getRewardsRequest,
      },
      getNewRewards: {
        request: 'getNewRewardsRequest',
        success: 'getNewRewardsSuccess',
        failure: 'getNewRewardsFailure',
        keys: ['newRewardsFetching', 'newRewardsSuccess', 'newRewardsError'],
        service: rewardsOperations.getNewRewards,
      },
      deleteRewardsTask: {
        request: 'deleteRewardsTaskRequest',
        success: 'deleteRewardsTaskSuccess',
        failure: 'deleteRewardsTaskFailure',
        keys: ['deleteRewardsTaskFetching', 'deleteRewardsTaskSuccess', 'deleteRewardsTaskError'],
        service: careLaunchpadOperations.deleteCareLaunchTask,
        writes: 'sets',
      },
    },
  },
  { keepRedeemed: 'redeemed' },
);
