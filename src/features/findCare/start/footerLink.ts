import type { FooterLink } from '@/services/member/findCareChoices';

const FOR_CAREGIVERS = ['calveraDepartmentOfHealth', 'americanBoardOfMedicalSpecialties'];
const FOR_MEDICARE = [...FOR_CAREGIVERS, 'mentalHealthSubstance', 'compareMedicalCosts'];

export interface Visitor {
  isCaregiver: boolean;
  hasMedicare: boolean;
  planType: string;
  isPellar: boolean;
  isPrepaidDental: boolean;
}

/** Which links a member finds under the start page, and where they lead. */
export interface LinkRules {
  isFor: (visitor: Visitor, link: FooterLink) => boolean;
  /** The text that holds a link's address: some pages are others for caregivers, and for members with Medicare. */
  linkKeyOf: (link: FooterLink, visitor: Visitor) => string;
  /** Leads there only once the member has accepted that other rules hold there. */
  hasTerms: (link: FooterLink) => boolean;
}

function isFor({ planType, isPellar, isPrepaidDental }: Visitor, { id, key, isVisible }: FooterLink) {
  if (isVisible && !isVisible.includes(planType)) return false;
  return (
    !(isPellar && id === 'nationallyLabel') && !(isPrepaidDental && key === 'vaskaDentalCarePrepaidPlan')
  );
}

function linkKeyOf({ id, type }: FooterLink, { isCaregiver, hasMedicare }: Visitor) {
  if (type && isCaregiver && FOR_CAREGIVERS.includes(id)) return `${id}DelegateLink`;
  return hasMedicare && FOR_MEDICARE.includes(id) ? `${id}MedicareLink` : `${id}Link`;
}

export const linkRules: LinkRules = { isFor, linkKeyOf, hasTerms: ({ hasTou = false }) => hasTou };
