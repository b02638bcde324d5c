import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { getFindCareFlags } from './selectors';

/** Whether this plan's members book visits in the app, and this one may. Those of the older employers' plans call. */
export function mayBookVisits(root: object) {
  const { isLegacyASO, isLegacyMPP } = getFindCareFlags(root) ?? {};
  return (
    Boolean(getMemberContractPlanName(root).isApptScheduling) &&
    !isLegacyASO &&
    !isLegacyMPP &&
    !mayOnlyLook(root) &&
    !hasPlanEnded(root)
  );
}
