import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { coversOnly } from '@/member/plan/planRules';
import { myCareTeam } from '../state';

/** A plan for teeth alone, on the digital platform. */
export function isDental(root: object) {
  const contract = getCurrentSelectedContract(root);
  return coversOnly(contract, 'Dental') && Boolean(contract?.isDigitalPlatform);
}

/** Dentists of such a plan are paid before the visit, and are listed apart. */
export const isVdcPrepaidPlan = (root: object) =>
  isDental(root) && /prepaid/i.test(getCurrentSelectedContract(root)?.planName ?? '');

/** As the back end names the kinds of plan. Finding care makes no difference for Medicare. */
export const getPlanType = (root: object): 'Dental' | 'Health' => (isDental(root) ? 'Dental' : 'Health');

/** Whether the member may use the quiz that finds a doctor who suits them. */
export function isPdmEligible(root: object) {
  // The session knows most of it before finding care has begun.
  const { isTorvaGroup, isMPPorASOGroup, isStateGroup } = {
    ...getMemberContractPlanName(root),
    ...myCareTeam.read(root).findCareInitSuccess?.data?.flags,
  };
  if (isTorvaGroup || isStateGroup || isDental(root) || hasPlanEnded(root)) return false;
  return !isMPPorASOGroup || Boolean(getDashboardConfig(root)?.ruleSet?.findCareEntrypoint?.pdm);
}

/** Contracts of the older platform search there, unless an employer's plan for its own people brought them over. */
export function getFindCareLayout(root: object): 'redesign' | 'legacy' {
  const { isDigitalPlatform, app } = getCurrentSelectedContract(root) ?? {};
  const { isASOGroup, isMPP } = getMemberContractPlanName(root);
  return isDigitalPlatform || isASOGroup || isMPP || app === 'digital' ? 'redesign' : 'legacy';
}
