import type { FooterLinks } from '@/services/member/findCareChoices';

export type FooterLink = FooterLinks['data'][number];

const FOR_CAREGIVERS = ['calveraDepartmentOfHealth', 'americanBoardOfMedicalSpecialties'];
const FOR_MEDICARE = [...FOR_CAREGIVERS, 'mentalHealthSubstance', 'compareMedicalCosts'];

/** The text that holds a link's address: some pages are others for caregivers, and for members with Medicare. */
export function linkKeyOf(
  { id, type }: FooterLink,
  { isCaregiver, hasMedicare }: { isCaregiver: boolean; hasMedicare: boolean },
) {
  if (type && isCaregiver && FOR_CAREGIVERS.includes(id)) return `${id}DelegateLink`;
  return hasMedicare && FOR_MEDICARE.includes(id) ? `${id}MedicareLink` : `${id}Link`;
}
