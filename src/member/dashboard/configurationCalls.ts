import { dashboardOperations } from '@/services/member/dashboard';
import { featureInitOperations } from '@/services/member/featureInit';
import { sessionOperations } from '@/services/member/session';
import { setRoute } from '@/services/platform';
import type { Call } from '@/slices/call';
import { withSupportForChat, wordlessFailure } from './answers';

/** People who act for somebody else always use the digital platform, whatever their own plan. */
function getDelegateConfig() {
  setRoute('digital');
  return sessionOperations.getDelegateConfig;
}

/** What plan the member has, and what the app may show and change for them. */
export const configurationCalls = {
  getConfig: {
    request: 'getConfigRequest',
    success: 'getConfigSuccess',
    failure: 'getConfigFailure',
    keys: ['fetching', 'config', 'error'],
    service: sessionOperations.getConfig,
    stays: {},
    passes: 'ok+body',
    gives: ({ data }) => withSupportForChat(data),
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  getDelegateConfig: {
    request: 'getDelegateConfigRequest',
    success: 'getDelegateConfigSuccess',
    failure: 'getDelegateConfigFailure',
    keys: ['getDelegateConfigFetching', 'getDelegateConfigSuccess', 'getDelegateConfigFailure'],
    service: getDelegateConfig,
    stays: {},
    passes: 'ok+body',
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  accessRules: {
    request: 'accessRulesRequest',
    success: 'accessRulesSuccess',
    failure: 'accessRulesFailure',
    keys: ['accessRulesFetching', 'accessRulesSuccess', 'accessRulesFailure'],
    service: dashboardOperations.dashboardAccessRules,
  },
  getDashboardInit: {
    request: 'actionDashboardInitRequest',
    success: 'actionDashboardInitSuccess',
    failure: 'actionDashboardInitError',
    keys: ['dashboardInitFetching', 'dashboardInitSuccess', 'dashboardInitError'],
    service: featureInitOperations.getFeatureInitAlt,
  },
} as const satisfies Record<string, Call>;
