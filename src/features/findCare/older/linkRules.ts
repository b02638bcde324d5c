import type { FooterLink } from '@/services/member/findCareChoices';
import type { LinkRules } from '../start/footerLink';

const ABROAD = ['doctorsAndHospitalsWorldwide', 'doctorsAndHospitalsNationally'];
const FOR_CAREGIVERS = ['calveraDepartmentOfHealth', 'americanBoardOfMedicalSpecialties'];

/** Some back ends shorten the names of links. */
const isNamed = ({ key }: FooterLink, ...names: readonly string[]) => names.some(name => name.includes(key));

/** `linkRules` for the previous generation. */
export const olderLinkRules: LinkRules = {
  isFor: ({ planType, isPrepaidDental }, link) =>
    (!link.isVisible || link.isVisible.includes(planType)) &&
    !isNamed(link, ...ABROAD) &&
    !(isPrepaidDental && isNamed(link, 'vaskaDentalCarePrepaidPlan')) &&
    !(planType === 'Dental' && isNamed(link, 'careEstimates')),
  linkKeyOf(link, { isCaregiver, hasMedicare }) {
    const hasOwnPages = isNamed(link, ...FOR_CAREGIVERS);
    if (hasOwnPages && isCaregiver) return `${link.key}DelegateLink`;
    return hasOwnPages && hasMedicare ? `${link.key}MedicareLink` : `${link.key}Link`;
  },
  hasTerms: link => isNamed(link, 'visionNationally'),
};
