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

/** Decides which links are shown below the start page, and where they lead. */
export interface LinkRules {
  isFor: (visitor: Visitor, link: FooterLink) => boolean;
  /** The key of the text with the link's address. Some pages differ for caregivers and for members with Medicare. */
  linkKeyOf: (link: FooterLink, visitor: Visitor) => string;
  /** Whether the member must first accept that other terms apply there. */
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
