import { aboutMemberOperations, type CommunicationPreference } from '@/services/member/aboutMember';
import { type AccountConfiguration, accountOperations } from '@/services/member/account';
import { featureInitOperations } from '@/services/member/featureInit';
import { saysSomething } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import type { Call } from '@/slices/call';
import { actionOptInRequest } from './codeCalls';

const getPreferencesRequest = creatorOf<object>('GET_PREFERENCES_REQUEST');
const getDependentsRequest = creatorOf<object>('GET_DEPENDENTS_REQUEST');
const dependentsAgain = () => [getDependentsRequest({})];

/** Pages look for the rules of employers' groups among the other rules. */
function withRuleSet(configuration: AccountConfiguration): AccountConfiguration {
  const { rules, ruleSet = null, ...data } = configuration.data;
  return { ...configuration, data: { ...data, rules: rules && { ...rules, ruleSet } } };
}

/** What the member may change, what the plan may send, and who else may read it. */
export const choiceCalls = {
  getAccountConfig: {
    request: 'getAccountConfigRequest',
    success: 'getAccountConfigSuccess',
    failure: 'getAccountConfigFailure',
    keys: ['accountConfigFetching', 'accountConfigSuccess', 'accountConfigError'],
    service: featureInitOperations.getFeatureInit,
    sends: () => ({ classRoute: '/accountmanagement' }),
    gives: ({ data }) => withRuleSet(data as AccountConfiguration),
    // An expired session answers with a web page. Without rules, the app can't know what the member may do.
    passes: ({ ok, data }) => ok && typeof data?.data === 'object' && saysSomething(data.data),
  },
  getPreferencesInfo: {
    request: 'getPreferencesRequest',
    success: 'getPreferencesSuccess',
    failure: 'getPreferencesFailure',
    keys: [
      'getPreferencesFetching',
      'getPreferencesSuccess',
      'getPreferencesFailure',
      'getPreferencesRequest',
    ],
    service: aboutMemberOperations.getPreferencesInfo,
    passes: 'ok+innerData',
  },
  updatePreferencesInfo: {
    request: 'updatePreferencesRequest',
    success: 'updatePreferencesSuccess',
    failure: 'updatePreferencesFailure',
    keys: ['updatePreferencesFetching', 'updatePreferencesSuccess', 'updatePreferencesError'],
    types: {} as { payload: CommunicationPreference[] },
    service: aboutMemberOperations.updatePreferencesInfo,
    writes: 'sets',
    passes: 'ok+confirmed',
    // Where these overlap with the paperless choices, the latter count, so both are fetched again.
    after: () => [getPreferencesRequest({}), actionOptInRequest({})],
  },
  getDependentsInfo: {
    request: 'getDependentsRequest',
    success: 'getDependentsSuccess',
    failure: 'getDependentsFailure',
    keys: ['getDependentsFetching', 'getDependentsSuccess', 'getDependentsError', 'getDependentsRequest'],
    service: accountOperations.getDependentsInfo,
    passes: 'ok+innerData',
  },
  inviteDependentsInfo: {
    request: 'inviteDependentsRequest',
    success: 'inviteDependentsSuccess',
    failure: 'inviteDependentsFailure',
    keys: ['inviteDependentsFetching', 'inviteDependentsSuccess', 'inviteDependentsError'],
    service: accountOperations.inviteDependentsInfo,
    writes: 'adds',
    shownBy: 'getDependentsSuccess',
    after: dependentsAgain,
  },
  resendInviteDependentsInfo: {
    request: 'resendInviteDependentsRequest',
    success: 'resendInviteDependentsSuccess',
    failure: 'resendInviteDependentsFailure',
    keys: ['resendInviteDependentsFetching', 'resendInviteDependentsSuccess', 'resendInviteDependentsError'],
    service: accountOperations.resendInviteDependentsInfo,
    writes: 'sets',
    after: dependentsAgain,
  },
  getThirdPartyApps: {
    request: 'getThirdPartyAppsRequest',
    success: 'getThirdPartyAppsSuccess',
    failure: 'getThirdPartyAppsFailure',
    keys: [
      'getThirdPartyAppsFetching',
      'getThirdPartyAppsSuccess',
      'getThirdPartyAppsFailure',
      'getThirdPartyAppsRequest',
    ],
    service: accountOperations.getThirdPartyAppsInfo,
    passes: 'ok+innerData',
    fails: () => STANDARD_FAILURE_TEXT,
  },
  deleteThirdPartyApps: {
    request: 'deleteThirdPartyAppsRequest',
    success: 'deleteThirdPartyAppsSuccess',
    failure: 'deleteThirdPartyAppsFailure',
    keys: ['deleteThirdPartyAppsFetching', 'deleteThirdPartyAppsSuccess', 'deleteThirdPartyAppsError'],
    service: accountOperations.deleteThirdPartyApps,
    fails: () => STANDARD_FAILURE_TEXT,
    writes: 'sets',
  },
  getAccountAgeInContent: {
    request: 'getAccountAgeInContentRequest',
    success: 'getAccountAgeInContentSuccess',
    failure: 'getAccountAgeInContentFailure',
    keys: [
      'AccountAgeInContentFetching',
      'AccountAgeInContentSuccess',
      'AccountAgeInContentError',
      'AccountAgeInContentRequest',
    ],
    service: aboutMemberOperations.getAccountAgeInContent,
  },
} as const satisfies Record<string, Call>;
