import type { Benefits, MemberBenefit } from '@/services/member/benefits';
import { benefitsAt, isFirstCalled } from '../costs/benefitTree';

/** The price of medicines in one tier at one kind of pharmacy. */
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

/** The last price that has a text. */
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

/** The prices by tier, in the plan's order. Tiers without a price are left out. */
export function pharmacyPrices(
  { memberBenefit = [] }: Partial<Benefits>,
  titles: Readonly<Record<keyof TierPrices, string>>,
): TierPrices[] {
  return benefitsAt(memberBenefit, [isFirstCalled(MEDICINES)])
    .flatMap(({ childBenefit = [] }) => childBenefit)
    .map(({ label, childBenefit }) => {
      const priceAt = (kind: string, title: string) =>
        getPharmacyData(benefitsAt(childBenefit, [isFirstCalled(kind)]), title, label?.[0]?.text ?? '');
      return {
        standardPharmacy: priceAt(STANDARD, titles.standardPharmacy),
        preferredPharmacy: priceAt(PREFERRED, titles.preferredPharmacy),
      };
    })
    .filter(({ standardPharmacy, preferredPharmacy }) => standardPharmacy || preferredPharmacy);
}
