import { eventOperations } from '@/services/member/events';
import { serviceErrorText } from '@/session/serviceErrorText';
import { standardFailure } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/** Records at the back end which terms members accept before a link leaves the app. */
export const omniChannel = makeSlice(
  'omniChannel',
  {
    state: {},
    calls: {
      getUpdateActivity: {
        request: 'actionUpdateActivityRequest',
        success: 'actionUpdateActivitySuccess',
        failure: 'actionUpdateActivityFailure',
        keys: ['updateActivityFetching', 'updateActivitySuccess', 'updateActivityFailure'],
        service: eventOperations.getUpdateActivity,
        writes: 'sets',
        fails: (response, state) => standardFailure(response, serviceErrorText(state)),
      },
    },
  },
  {},
);

/** For `actionUpdateActivityRequest`: the member has accepted the terms of this link. */
export const linkOutActivity = (key: string) => ({ activity: 'ThirdPartyLinkOut', task: `${key}_Link` });
