import { standardFailure } from '@/framework/slices/answers';
import { makeSlice } from '@/framework/slices/makeSlice';
import { sessionOperations } from '@/services/member/session';

/** What the home, the tab bar and the menu of the signed-in member are made of. */
export const dashboard = makeSlice(
  'dashboard',
  {
    state: {
      /** A failure that any feature may raise; cleared when a feature opens. */
      serviceError: null as unknown,
      /** "451" while the signed-in delegate lacks the right to some data. */
      delegatePermissionStatus: null as '451' | null,
    },
    calls: {
      getConfig: {
        request: 'getConfigRequest',
        success: 'getConfigSuccess',
        failure: 'getConfigFailure',
        keys: ['fetching', 'config', 'error'],
        service: sessionOperations.getConfig,
        passes: 'ok+body',
        fails: response => standardFailure(response, ''),
        raisesServiceError: true,
      },
      getDelegateConfig: {
        request: 'getDelegateConfigRequest',
        success: 'getDelegateConfigSuccess',
        failure: 'getDelegateConfigFailure',
        keys: ['getDelegateConfigFetching', 'getDelegateConfigSuccess', 'getDelegateConfigFailure'],
        service: sessionOperations.getDelegateConfig,
        passes: 'ok+body',
        fails: response => standardFailure(response, ''),
        raisesServiceError: true,
      },
    },
  },
  {
    changeServiceError: 'serviceError',
    changeDelegatePermissionStatus: 'delegatePermissionStatus',
  },
);
