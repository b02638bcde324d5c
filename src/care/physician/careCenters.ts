import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getFindCareFlags, type ProviderFacts } from '../selectors';

/** Whether a doctor works at the care centers that some plans run themselves. */
export const isOfCareCenters = ({ physicianGroupAffiliations }: ProviderFacts) =>
  (physicianGroupAffiliations ?? []).some(({ displayName }) =>
    displayName?.toLowerCase().includes('zerozuz'),
  );

/**
 * Members of plans with care centers lose access to these if they choose a physician from elsewhere. Older pages
 * recognise fewer of these plans.
 */
export function losesCareCenters(root: object, provider: ProviderFacts, isOlder = false) {
  const { isZerozuzPCP, isMyVaska, isMyVaskaConnectedCare } = getMemberContractPlanName(root);
  const isPlanOfCenters =
    isMyVaskaConnectedCare || (!isOlder && (getFindCareFlags(root)?.isMyVaska ?? isMyVaska));
  const hasCareCenters = isZerozuzPCP && isPlanOfCenters;
  return Boolean(hasCareCenters) && !isOfCareCenters(provider);
}
