import { createSelector } from '@reduxjs/toolkit';
import { isBefore } from 'date-fns/isBefore';
import { isFuture } from 'date-fns/isFuture';
import { parseISO } from 'date-fns/parseISO';
import { startOfToday } from 'date-fns/startOfToday';
import type { Contract, Delegation, PrimaryUser } from '@/services/member/session';
import { login } from './login';

/** The plan kinds that the app serves; others open on the web. */
export const SUPPORTED_PLANS = ['Health', 'Dental'];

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

/** The contract or delegation that the member chose. A single one counts as chosen. */
export const getCurrentSelectedContract = createSelector(
  [
    getMobileSupportedContracts,
    getDelegations,
    (root: object) => login.read(root).selectedContract,
    (root: object) => login.read(root).selectedDelegation,
    (root: object) => login.read(root).isDigitalPlatform,
  ],
  (contracts, delegations, contractIndex, delegationIndex, isDigitalPlatform) => {
    const only = contracts.length + delegations.length === 1 ? (contracts[0] ?? delegations[0]) : undefined;
    const chosen = delegations[delegationIndex] ?? contracts[contractIndex] ?? only;
    return chosen && { ...chosen, isDigitalPlatform };
  },
);

const isMedicare = (contract?: Partial<Contract>) => segmentOf(contract).includes('medicare');

/** True for members of the Medicare segment. */
export const getOrvStatus = (root: object) => isMedicare(getCurrentSelectedContract(root));

/** True while the member acts for somebody else. */
export const getCaregiverStatus = (root: object) => {
  const { selectedDelegation } = login.read(root);
  return (
    selectedDelegation >= 0 ||
    (!getMobileSupportedContracts(root).length && getDelegations(root).length === 1)
  );
};

export const getPreEffectiveStatus = (root: object) => {
  const effective = getCurrentSelectedContract(root)?.effectiveDate;
  return effective !== undefined && isFuture(parseISO(effective));
};

const segmentOf = (contract?: Partial<Contract>) => contract?.segment?.toLowerCase() ?? '';
const groupClassOf = (contract: Partial<Contract>) => contract.grpBusClsCd ?? contract.grpBusClsCode;

/** Which platform's services start the session for this contract. */
export function isServedDigitally(contract: Partial<Contract>): boolean {
  if (isMedicare(contract)) return true;
  if (contract.app !== 'digital') return false;
  return (
    groupClassOf(contract) === '01' ||
    ['under 65', 'large group', 'mid group'].some(part => segmentOf(contract).includes(part)) ||
    Boolean(contract.planInclude?.toLowerCase().includes('dental'))
  );
}

type SignInRoute = 'web' | 'digital' | 'pellar' | 'legacy' | 'interstitial';

const leadsToDigital = (contract: Contract) =>
  contract.app === 'digital' &&
  (['over 65', 'under 65'].some(part => segmentOf(contract).includes(part)) ||
    groupClassOf(contract) === '01');

/** Where a freshly signed-in member goes: straight on, to a choice, or to the web. */
export function getNavigationRoute(root: object): SignInRoute {
  const mobile = getMobileSupportedContracts(root);
  const web = getWebSupportedContracts(root);
  const delegations = getDelegations(root);
  const [contract] = mobile;

  if (!mobile.length && !delegations.length && web.length) return 'web';
  if (contract && mobile.length === 1 && !delegations.length) {
    if (leadsToDigital(contract) || (contract.app === 'digital' && contract.planInclude === 'Dental'))
      return 'digital';
    return contract.app === 'pellar' ? 'pellar' : 'legacy';
  }
  if (!mobile.length && delegations.length === 1 && !delegations[0]?.pendingInvitation) return 'digital';
  if (!mobile.length && !web.length && delegations.length && getPrimaryUser(root)?.role?.includes('DEL'))
    return 'digital';
  if (!mobile.length && !web.length && !delegations.length) return 'interstitial';
  if (mobile.length > 1) return 'interstitial';
  if (contract?.expirationDate && isBefore(parseISO(contract.expirationDate), startOfToday()))
    return 'interstitial';
  return delegations.length > 1 ? 'interstitial' : 'legacy';
}
