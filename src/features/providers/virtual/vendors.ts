import type { FindCareFlag } from '@/services/member/findCareStart';
import type { VirtualHealthTexts } from '@/texts/virtualHealth';

type Name = 'Teladoc' | 'Zerozuz' | 'EmployerPreferredProvider' | 'OrsendaGeneral' | 'Amwell';
type Ending = 'Title' | 'Text' | 'CTA' | 'CTALink';

interface Vendor {
  name: Name;
  /** The texts of the notice before the partner's page opens, with the logo for it. */
  section: 'generic' | 'zerozuz' | 'amwell';
  logo?: string;
}

/** The partners for video visits, by the back ends' keys. */
export const VENDORS = {
  zerozuz: { name: 'Zerozuz', section: 'zerozuz', logo: 'ThirdPartyZerozuz' },
  torva: { name: 'EmployerPreferredProvider', section: 'generic' },
  teladoc: { name: 'Teladoc', section: 'generic' },
  amwell: { name: 'Amwell', section: 'amwell', logo: 'VaskaVirtualCareLogo' },
  orsenda: { name: 'OrsendaGeneral', section: 'generic' },
} as const satisfies Record<string, Vendor>;

export type VendorKey = keyof typeof VENDORS;

export const textOf = (texts: VirtualHealthTexts, { name }: Vendor, ending: Ending) =>
  texts[`virtualVisits${name}${ending}`];

interface Plan {
  flags?: Partial<Record<FindCareFlag, boolean>>;
  isZerozuzPCP?: boolean;
}

/** The partners that a member can use. There are none for dental-only and drug-only plans. */
export function vendorsFor({ flags = {}, isZerozuzPCP }: Plan): VendorKey[] {
  if (flags.isDentalOnly || flags.isMedRx) return [];
  const own: VendorKey[] = [
    ...(isZerozuzPCP ? (['zerozuz'] as const) : []),
    ...(flags.isTorvaGroup ? (['torva'] as const) : []),
  ];
  return [...own, 'teladoc', 'amwell', ...(flags.isHmo ? [] : (['orsenda'] as const))];
}

interface LinkedMember {
  flags?: Readonly<Record<string, boolean | undefined>>;
  hasVendors: boolean;
  isMedAdvantage?: boolean;
}

/** Whether a link has led the member to a page that doesn't apply to their plan. They can then choose another plan. */
export function isForOthers({ flags = {}, hasVendors, isMedAdvantage }: LinkedMember) {
  const isOther = flags.isDentalOnly || flags.isMedRx || (flags.medicare && flags.isDsnp);
  const isCovered = flags.isActive && (flags.isMedSupp || isMedAdvantage);
  return Boolean(isOther) && !hasVendors && !isCovered;
}
