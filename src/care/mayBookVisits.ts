import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { getFindCareFlags } from './selectors';

/** Whether this member can book visits in the app. Members of older employers' plans book by phone. */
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
