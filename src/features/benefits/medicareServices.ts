import type { MemberFlags } from '@/services/member/configuration';

/** What Medicare plans do for eyes, ears and teeth: by category, its texts and how the back end calls its paper. */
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

/** Retirees of an employer and members with medicines alone have other papers. Teeth are only in some plans. */
export function medicareServiceIn(category: string, flags: MemberFlags): MedicareService | undefined {
  const { medicare, isEgwp, isMedRx, isIHD } = flags;
  if (!medicare || isEgwp || isMedRx || (category === 'benefits.dental' && !isIHD)) return undefined;
  return category in MEDICARE_SERVICES
    ? MEDICARE_SERVICES[category as keyof typeof MEDICARE_SERVICES]
    : undefined;
}
