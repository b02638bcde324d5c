import {
  getCaregiverStatus,
  getCurrentSelectedContract,
  getOrvStatus,
  getPlanPhase,
} from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { coversOnly } from '@/member/plan/planRules';

/** Whether the member has a care plan, which requires health cover that has started. */
export function showCLP(root: object) {
  const plan = getCurrentSelectedContract(root);
  if (!plan || coversOnly(plan, 'Dental') || getPlanPhase(root) !== 'running') return false;
  if (getMemberContractPlanName(root).isTorvaGroup) return false;
  return !getCaregiverStatus(root) || getOrvStatus(root);
}
