import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { coversOnly } from '@/member/plan/planRules';
import { myCareTeam } from '../state';

/** A dental-only plan on the digital platform. */
export function isDental(root: object) {
  const contract = getCurrentSelectedContract(root);
  return coversOnly(contract, 'Dental') && Boolean(contract?.isDigitalPlatform);
}

/** Dentists of prepaid plans are paid before the visit, and have their own list. */
export const isVdcPrepaidPlan = (root: object) =>
  isDental(root) && /prepaid/i.test(getCurrentSelectedContract(root)?.planName ?? '');

/** The back end's name for the kind of plan. For finding care, Medicare plans are no different. */
export const getPlanType = (root: object): 'Dental' | 'Health' => (isDental(root) ? 'Dental' : 'Health');

/** Whether the member can use the quiz that finds a suitable doctor. */
export function isPdmEligible(root: object) {
  // The session already has most of these flags before finding care has loaded.
  const { isTorvaGroup, isMPPorASOGroup, isStateGroup } = {
    ...getMemberContractPlanName(root),
    ...myCareTeam.read(root).findCareInitSuccess?.data?.flags,
  };
  if (isTorvaGroup || isStateGroup || isDental(root) || hasPlanEnded(root)) return false;
  return !isMPPorASOGroup || Boolean(getDashboardConfig(root)?.ruleSet?.findCareEntrypoint?.pdm);
}

/** Contracts on the older platform use its search, except for employers' plans that have been moved over. */
export function getFindCareLayout(root: object): 'redesign' | 'legacy' {
  const { isDigitalPlatform, app } = getCurrentSelectedContract(root) ?? {};
  const { isASOGroup, isMPP } = getMemberContractPlanName(root);
  return isDigitalPlatform || isASOGroup || isMPP || app === 'digital' ? 'redesign' : 'legacy';
}
