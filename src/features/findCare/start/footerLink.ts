import type { FooterLink } from '@/services/member/findCareChoices';

const FOR_CAREGIVERS = ['calveraDepartmentOfHealth', 'americanBoardOfMedicalSpecialties'];
const FOR_MEDICARE = [...FOR_CAREGIVERS, 'mentalHealthSubstance', 'compareMedicalCosts'];

export interface Visitor {
  isCaregiver: boolean;
  hasMedicare: boolean;
  planType: string;
  isPellar: boolean;
}

/** Some links are not for everybody. */
export const isFor = ({ planType, isPellar }: Visitor, { id, isVisible }: FooterLink) =>
  (!isVisible || isVisible.includes(planType)) && !(isPellar && id === 'nationallyLabel');

/** The text that holds a link's address: some pages are others for caregivers, and for members with Medicare. */
export function linkKeyOf({ id, type }: FooterLink, { isCaregiver, hasMedicare }: Visitor) {
  if (type && isCaregiver && FOR_CAREGIVERS.includes(id)) return `${id}DelegateLink`;
  return hasMedicare && FOR_MEDICARE.includes(id) ? `${id}MedicareLink` : `${id}Link`;
}
