import { getMemberContractPlanName } from '@/member/memberFlags';
import { getFindCareFlags, type ProviderFacts } from '../selectors';

/** Whether a doctor works at the care centers that some plans have of their own. */
export const isOfCareCenters = ({ physicianGroupAffiliations }: ProviderFacts) =>
  (physicianGroupAffiliations ?? []).some(({ displayName }) =>
    displayName?.toLowerCase().includes('zerozuz'),
  );

/** Members with care centers of their own lose them with a physician from elsewhere. */
export function losesCareCenters(root: object, provider: ProviderFacts) {
  const { isZerozuzPCP, isMyVaskaConnectedCare } = getMemberContractPlanName(root);
  const hasCareCenters = isZerozuzPCP && (getFindCareFlags(root)?.isMyVaska || isMyVaskaConnectedCare);
  return Boolean(hasCareCenters) && !isOfCareCenters(provider);
}
