import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getFindCareFlags, type ProviderFacts } from '../selectors';

/** Whether a doctor works at the care centers that some plans have of their own. */
export const isOfCareCenters = ({ physicianGroupAffiliations }: ProviderFacts) =>
  (physicianGroupAffiliations ?? []).some(({ displayName }) =>
    displayName?.toLowerCase().includes('zerozuz'),
  );

/** Members with care centers of their own lose them with a physician from elsewhere. Older pages know fewer plans. */
export function losesCareCenters(root: object, provider: ProviderFacts, isOlder = false) {
  const { isZerozuzPCP, isMyVaskaConnectedCare } = getMemberContractPlanName(root);
  const isPlanOfCenters = isMyVaskaConnectedCare || (!isOlder && getFindCareFlags(root)?.isMyVaska);
  const hasCareCenters = isZerozuzPCP && isPlanOfCenters;
  return Boolean(hasCareCenters) && !isOfCareCenters(provider);
}
