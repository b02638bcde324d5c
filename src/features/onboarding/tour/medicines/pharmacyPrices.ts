import type { Benefits, MemberBenefit } from '@/services/member/benefits';

/** What a medicine of one tier costs at one kind of pharmacy. */
interface PriceCell {
  title: string;
  tierType: string;
  value: string;
}

export interface TierPrices {
  standardPharmacy?: PriceCell | null;
  preferredPharmacy?: PriceCell | null;
}

const MEDICINES = 'benefits.headers.rx.value';
const STANDARD = 'benefits.groupings.standardPharmacy.value';
const PREFERRED = 'benefits.groupings.preferredPharmacy.value';

const childrenOf = ({ childBenefit = [] }: MemberBenefit, key?: string) =>
  childBenefit.filter(({ label }) => !key || label?.[0]?.key === key);

/** The last price that is told in words. */
export function getPharmacyData(
  benefits: readonly MemberBenefit[],
  title: string,
  tierType: string,
): PriceCell | null {
  const text = benefits
    .flatMap(({ value = [] }) => value)
    .findLast(({ valueKeyText }) => valueKeyText?.length)?.valueKeyText?.[0]?.text;
  return text === undefined ? null : { title, tierType, value: text };
}

/** By tier, in the plan's own order. Tiers without a price are left out. */
export function pharmacyPrices(
  { memberBenefit = [] }: Partial<Benefits>,
  titles: Readonly<Record<keyof TierPrices, string>>,
): TierPrices[] {
  return childrenOf({ childBenefit: memberBenefit }, MEDICINES)
    .flatMap(medicines => childrenOf(medicines))
    .map(tier => {
      const tierType = tier.label?.[0]?.text ?? '';
      return {
        standardPharmacy: getPharmacyData(childrenOf(tier, STANDARD), titles.standardPharmacy, tierType),
        preferredPharmacy: getPharmacyData(childrenOf(tier, PREFERRED), titles.preferredPharmacy, tierType),
      };
    })
    .filter(({ standardPharmacy, preferredPharmacy }) => standardPharmacy || preferredPharmacy);
}
