import { myAccount } from '@/member/account';
import { ruleCheckObjects } from '@/member/account/permissions';
import { getMemberContractPlanName } from '@/member/memberFlags';
import type { AccountRules } from '@/services/member/account';
import type { PayloadAction } from '@/slices/actions';
import { isRunning } from '@/slices/isRunning';

const { actions } = myAccount;

const always = () => true;

/** What the pages of the account show, each with what the plan must allow for it. */
const REQUESTS: readonly (readonly [
  key: keyof ReturnType<typeof myAccount.read>,
  request: () => PayloadAction,
  isAllowed: (rules: AccountRules, isOfEmployer: boolean) => unknown,
])[] = [
  ['myAccountSuccess', () => actions.actionMyAccountRequest({}), always],
  ['myAccountMemberDetailSuccess', () => actions.actionMyAccountMemberDetailRequest({}), always],
  [
    'getLanguagePrefSuccess',
    () => actions.getLanguagePrefRequest({}),
    ({ languagePreference }) => languagePreference !== '',
  ],
  [
    'myAccountRELDSuccess',
    () => actions.actionMyAccountRELDRequest({}),
    ({ reld }) => ruleCheckObjects(reld),
  ],
  ['educationLevelSuccess', () => actions.educationLevelRequest({}), ({ education }) => education],
  ['optInSuccess', () => actions.actionOptInRequest({}), ({ optIn }) => optIn?.emailOptIn],
  ['getEmailSuccess', () => actions.getEmailRequest({}), ({ contacts }) => contacts?.email],
  ['getPhoneSuccess', () => actions.getPhoneRequest({}), ({ contacts }) => contacts?.mobile],
  [
    'getPreferencesSuccess',
    () => actions.getPreferencesRequest({}),
    ({ communicationPreferences }) => ruleCheckObjects(communicationPreferences),
  ],
  [
    'getThirdPartyAppsSuccess',
    () => actions.getThirdPartyAppsRequest({}),
    ({ thirdPartyApps }) => thirdPartyApps,
  ],
  [
    'getDependentsSuccess',
    () => actions.getDependentsRequest({}),
    ({ dependent, ruleSet }, isOfEmployer) =>
      isOfEmployer ? ruleSet?.personalInfo?.dependents?.viewDependentRED : ruleCheckObjects(dependent),
  ],
];

/** What nobody has asked for yet. Until the plan has said what the member may see, only what everybody may. */
export function accountRequests(root: object): PayloadAction[] {
  const state = myAccount.read(root);
  const configuration = state.accountConfigSuccess?.data;
  const isOfEmployer = getMemberContractPlanName(root).isMPPorASOGroup === true;
  const mayAsk = (isAllowed: (typeof REQUESTS)[number][2]) =>
    configuration ? isAllowed(configuration.rules ?? {}, isOfEmployer) : isAllowed === always;
  return REQUESTS.filter(([key, , isAllowed]) => !state[key] && mayAsk(isAllowed))
    .map(([, request]) => request())
    .filter(request => !isRunning(root, request));
}
