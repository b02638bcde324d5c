import type { FindCareFlag } from '@/services/member/findCareStart';
import type { VirtualHealthTexts } from '@/texts/virtualHealth';

type Name = 'Teladoc' | 'Zerozuz' | 'EmployerPreferredProvider' | 'OrsendaGeneral' | 'Amwell';
type Ending = 'Title' | 'Text' | 'CTA' | 'CTALink';

interface Vendor {
  name: Name;
  /** Whose words come before their page opens, and the drawing beside them. */
  section: 'generic' | 'zerozuz' | 'amwell';
  logo?: string;
}

/** Partners who see members by video, by the keys that back ends know. */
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

/** Who is open to a member. Plans for teeth or medicines alone have nobody. */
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

/** Some members come by a link to a page that isn't for their plan: they choose another plan instead. */
export function isForOthers({ flags = {}, hasVendors, isMedAdvantage }: LinkedMember) {
  const isOther = flags.isDentalOnly || flags.isMedRx || (flags.medicare && flags.isDsnp);
  const isCovered = flags.isActive && (flags.isMedSupp || isMedAdvantage);
  return Boolean(isOther) && !hasVendors && !isCovered;
}
