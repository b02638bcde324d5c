import type { MemberFlags } from '@/services/member/configuration';

/**
 * Vision, hearing and dental care in Medicare plans: the texts for each category, and the back end's name for its
 * document.
 */
const MEDICARE_SERVICES = {
  'benefits.vision': {
    header: 'weydHeader',
    description: 'weydVisionDesc',
    link: 'visionPdfLink',
    subCapability: 'VISION_SERVICES_SELECTION',
  },
  'benefits.hearing': {
    header: 'weydHearingHeader',
    description: 'weydHearingDesc',
    link: 'hearingPdfLink',
    subCapability: 'HEARING_SERVICES_SELECTION',
  },
  'benefits.dental': {
    header: 'weydDentalHeader',
    description: 'weydDentalDesc',
    link: 'dentalPdfLink',
    subCapability: 'DENTAL_SERVICES_SELECTION',
  },
} as const;

type MedicareService = (typeof MEDICARE_SERVICES)[keyof typeof MEDICARE_SERVICES];

/**
 * Undefined for employers' retirees and for members with only drug coverage, who have other documents. Only some plans
 * include dental care.
 */
export function medicareServiceIn(category: string, flags: MemberFlags): MedicareService | undefined {
  const { medicare, isEgwp, isMedRx, isIHD } = flags;
  if (!medicare || isEgwp || isMedRx || (category === 'benefits.dental' && !isIHD)) return undefined;
  return category in MEDICARE_SERVICES
    ? MEDICARE_SERVICES[category as keyof typeof MEDICARE_SERVICES]
    : undefined;
}
