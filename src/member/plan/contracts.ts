import { createSelector } from 'reselect';
import { shortName } from '@/format/people';
import type { Contract, Delegation, PrimaryUser } from '@/services/member/session';
import { login } from '@/session/login';
import { covers, isMedicare, leadsToDigital, phaseOf, SUPPORTED_PLANS } from './planRules';

const NO_CONTRACTS: Contract[] = [];
const NO_DELEGATIONS: Delegation[] = [];

const interstitial = (root: object) => login.read(root).userInterstitialSuccess;

export const getMobileSupportedContracts = (root: object) =>
  interstitial(root)?.mobileContracts ?? NO_CONTRACTS;
export const getWebSupportedContracts = (root: object) => interstitial(root)?.webContracts ?? NO_CONTRACTS;
export const getDelegations = (root: object) => interstitial(root)?.delegations ?? NO_DELEGATIONS;
export const getPrimaryUser = (root: object): PrimaryUser | undefined => interstitial(root)?.user;

export const getMemberContracts = createSelector(
  [getMobileSupportedContracts, getWebSupportedContracts],
  (mobile, web) => [...mobile, ...web],
);

/** Whether the member has another plan to open, or another person to help. */
export const hasOtherPlans = (root: object) =>
  getMemberContracts(root).length + getDelegations(root).length > 1;

/** Where plans that the app doesn't support open on the web. */
export const getRXLinkOut = (root: object) => interstitial(root)?.rxLinkOut ?? '';
export const getDentalRxLinkOutUrl = (root: object) => interstitial(root)?.dentalRxLinkOut ?? '';

/** The delegation in use: the chosen one, or the only thing that a member without a contract can open. */
const getDelegationInUse = createSelector(
  [getMobileSupportedContracts, getDelegations, (root: object) => login.read(root).selectedDelegation],
  (contracts, delegations, index) => {
    const [first, second] = delegations;
    const isOnly = !contracts.length && !second && !first?.pendingInvitation;
    return delegations[index] ?? (isOnly ? first : undefined);
  },
);

/** The name of the person whom a caregiver helps; undefined for members themselves. */
export const getHelpedName = (root: object) => shortName(getDelegationInUse(root)) || undefined;

const isSamePlan = (one: Partial<Contract>, other: Partial<Contract>) =>
  one.partyId === other.partyId && one.planId === other.planId;

/** Tells a renewed plan from last year's, too. */
export const isSameContract = (one: Partial<Contract>, other: Partial<Contract>) =>
  isSamePlan(one, other) && one.contractNumber === other.contractNumber;

interface CurrentContract extends Partial<Contract> {
  isDigitalPlatform: boolean;
}

/** The contract that this session is about, even if it is somebody else's. A single one counts as chosen. */
export const getCurrentSelectedContract = createSelector(
  [
    getMobileSupportedContracts,
    getDelegationInUse,
    (root: object) => login.read(root).selectedContract,
    (root: object) => login.read(root).isDigitalPlatform,
  ],
  (contracts, delegation, contractIndex, isDigitalPlatform): CurrentContract | undefined => {
    const only = contracts.length === 1 ? contracts[0] : undefined;
    const chosen = delegation
      ? { ...contracts.find(contract => isSamePlan(contract, delegation)), ...delegation }
      : (contracts[contractIndex] ?? only);
    return chosen && { ...chosen, isDigitalPlatform };
  },
);

/** Whether the open plan is a Medicare plan. Known from sign-in on: use this, not `getMedicareStatus`. */
export const getOrvStatus = (root: object) => isMedicare(getCurrentSelectedContract(root) ?? {});

/** True while the member acts for somebody else. */
export const getCaregiverStatus = (root: object) => getDelegationInUse(root) !== undefined;

export const getPlanPhase = (root: object) => phaseOf(getCurrentSelectedContract(root) ?? {});
/** Whether another of the member's plans now covers the same care, as this year's does after last year's. */
export const hasPlanInstead = createSelector(
  [getMemberContracts, getDelegationInUse, getCurrentSelectedContract],
  (contracts, delegation, open) =>
    !delegation &&
    contracts.some(
      plan =>
        phaseOf(plan) === 'running' && SUPPORTED_PLANS.some(care => covers(plan, care) && covers(open, care)),
    ),
);

export const getPreEffectiveStatus = (root: object) => getPlanPhase(root) === 'coming';

export const isPersonalRepresentative = (root: object) => getPrimaryUser(root)?.role?.[0] === 'PERSONALREP';

type SignInRoute = 'web' | 'digital' | 'pellar' | 'legacy' | 'interstitial';

/** Where a member goes after sign-in: straight on, to a choice, or to the web. */
export function getNavigationRoute(root: object): SignInRoute {
  const mobile = getMobileSupportedContracts(root);
  const web = getWebSupportedContracts(root);
  const delegations = getDelegations(root);
  const [contract] = mobile;

  if (!mobile.length && !delegations.length && web.length) return 'web';
  if (contract && mobile.length === 1 && !delegations.length) {
    if (leadsToDigital(contract)) return 'digital';
    return contract.app === 'pellar' ? 'pellar' : 'legacy';
  }
  if (!mobile.length && delegations.length === 1 && !delegations[0]?.pendingInvitation) return 'digital';
  if (!mobile.length && !web.length && delegations.length && getPrimaryUser(root)?.role?.includes('DEL'))
    return 'digital';
  if (!mobile.length && !web.length && !delegations.length) return 'interstitial';
  if (mobile.length > 1) return 'interstitial';
  if (contract && phaseOf(contract) === 'ended') return 'interstitial';
  return delegations.length > 1 ? 'interstitial' : 'legacy';
}
