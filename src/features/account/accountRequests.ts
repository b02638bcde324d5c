import { myAccount } from '@/member/account';
import { ruleCheckObjects } from '@/member/account/permissions';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { AccountRules } from '@/services/member/account';
import type { PayloadAction } from '@/slices/actions';
import { isRunning } from '@/slices/isRunning';

const { actions } = myAccount;

const always = () => true;

/** The requests for the account's pages, each with the right that it requires. */
const REQUESTS: readonly (readonly [
  request: () => PayloadAction,
  isAllowed: (rules: AccountRules, isOfEmployer: boolean) => unknown,
])[] = [
  [() => actions.actionMyAccountRequest({}), always],
  [() => actions.actionMyAccountMemberDetailRequest({}), always],
  [() => actions.getLanguagePrefRequest({}), ({ languagePreference }) => languagePreference !== ''],
  [() => actions.actionMyAccountRELDRequest({}), ({ reld }) => ruleCheckObjects(reld)],
  [() => actions.educationLevelRequest({}), ({ education }) => education],
  [() => actions.actionOptInRequest({}), ({ optIn }) => optIn?.emailOptIn],
  [() => actions.getEmailRequest({}), ({ contacts }) => contacts?.email],
  [() => actions.getPhoneRequest({}), ({ contacts }) => contacts?.mobile],
  [
    () => actions.getPreferencesRequest({}),
    ({ communicationPreferences }) => ruleCheckObjects(communicationPreferences),
  ],
  [() => actions.getThirdPartyAppsRequest({}), ({ thirdPartyApps }) => thirdPartyApps],
  [
    () => actions.getDependentsRequest({}),
    ({ dependent, ruleSet }, isOfEmployer) =>
      isOfEmployer ? ruleSet?.personalInfo?.dependents?.viewDependentRED : ruleCheckObjects(dependent),
  ],
];

/** The requests that aren't already running. Until the member's rights are known, only those that need none. */
export function accountRequests(root: object): PayloadAction[] {
  const configuration = myAccount.read(root).accountConfigSuccess?.data;
  const isOfEmployer = getMemberContractPlanName(root).isMPPorASOGroup === true;
  const mayAsk = (isAllowed: (typeof REQUESTS)[number][1]) =>
    configuration ? isAllowed(configuration.rules ?? {}, isOfEmployer) : isAllowed === always;
  return REQUESTS.filter(([, isAllowed]) => mayAsk(isAllowed))
    .map(([request]) => request())
    .filter(request => !isRunning(root, request));
}
