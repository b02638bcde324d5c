import { composeOperations, type MessageTopic } from '@/services/member/compose';
import { makeSlice } from '@/slices/makeSlice';

/** What a new message can be about, and what another page has chosen for it already. */
export const messages = makeSlice(
  'messages',
  {
    saves: ['messageTopicsSuccess', 'planInfoSuccess'],
    state: {
      selectedTopic: null as MessageTopic | null,
      selectedPlan: null as string | null,
      selectedClaimNumber: null as string | null,
    },
    calls: {
      getMessageTopics: {
        request: 'actionMessageTopicsRequest',
        success: 'actionMessageTopicsSuccess',
        failure: 'actionMessageTopicsFailure',
        keys: ['messageTopicsFetching', 'messageTopicsSuccess', 'messageTopicsError'],
        service: composeOperations.getMessageTopics,
        passes: 'ok+body',
        fails: () => 'Error',
      },
      getPlanInfo: {
        request: 'actionPlanInfoRequest',
        success: 'actionPlanInfoSuccess',
        failure: 'actionPlanInfoFailure',
        keys: ['planInfoFetching', 'planInfoSuccess', 'planInfoFailure', 'planInfoRequest'],
        service: composeOperations.getPlanInfo,
        passes: 'body',
        fails: () => 'Error',
      },
    },
  },
  {
    actionSelectedTopic: 'selectedTopic',
    actionSelectedPlan: 'selectedPlan',
    actionSelectedClaimNumber: 'selectedClaimNumber',
  },
);
