import { dashboard } from '@/member/dashboard';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { SPECIALISTS, URGENT_CARE } from '../kinds/codes';
import { getFindCareFlags } from '../selectors';

/** What the plan's own care centers offer for this kind of care. Nothing for members without care centers. */
export function careCenterFor(root: object, kind: string, isEmergencyRoom = false) {
  const { isZerozuzPCP, isMyVaskaConnectedCare } = getMemberContractPlanName(root);
  const hasCenters =
    isZerozuzPCP &&
    Boolean(isMyVaskaConnectedCare || getFindCareFlags(root)?.isMyVaska) &&
    !getCaregiverStatus(root) &&
    dashboard.read(root).config?.contractStatus !== 'PRE';
  if (!hasCenters) return undefined;
  if (kind === SPECIALISTS) return 'specialist' as const;
  return kind === URGENT_CARE || isEmergencyRoom ? ('emergency' as const) : undefined;
}
