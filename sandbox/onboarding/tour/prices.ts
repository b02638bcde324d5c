import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import { valuesFor } from '../../members/benefits/prices';
import type { Plan } from '../../members/plans';
import { networksOf } from '../../members/planTerms';
import type { Care } from '../../members/priceLists';

type Value = ReturnType<typeof valuesFor>[number];

const inWords = ({ valueAmounts: [amount] = [] }: Value) =>
  [amount?.value, amount?.valueType].filter(Boolean).join(' ');

const isOutside = (plan: Plan, position: number) =>
  networksOf(plan.contract.contractNumber)[position] === 'OON';

/** "$45 copay", as the benefits say it. Plans with tiers have a price for each: "$10 copay (Tier 1 in network), …". */
export function priceIn(plan: Plan, care: Care, language: Language) {
  const values = valuesFor(plan, care, language).filter((_value, position) => !isOutside(plan, position));
  if (values.length === 1) return values.map(inWords).join();
  return values.map(value => `${inWords(value)} (${value.valueKeyText?.[0]?.text})`).join(', ');
}

/** The same with providers who don't belong to the plan's network. Nothing where the plan pays none of it. */
export const priceOutside = (plan: Plan, care: Care, language: Language) =>
  valuesFor(plan, care, language)
    .filter((_value, position) => isOutside(plan, position))
    .map(inWords)[0];

const TIERS = [
  ['generic', 'Generic medicine', 'Medicina genérica'],
  ['brand', 'Brand-name medicine', 'Medicina de marca'],
  ['specialty', 'Specialty medicine', 'Medicina especializada'],
] as const;

/** What medicine costs by its tier. */
export const tiersOf = (plan: Plan, language: Language) =>
  TIERS.map(([care, en, es]) => ({
    key: care,
    name: language === 'es' ? es : en,
    price: priceIn(plan, care, language),
  }));

/** The same as a branch of the benefits: the plan's pharmacies all ask for the same, whether it prefers them or not. */
export const medicineBenefits = (plan: Plan, language: Language): MemberBenefit => ({
  label: [{ key: 'benefits.headers.rx.value', text: language === 'es' ? 'Medicinas' : 'Medicines' }],
  childBenefit: tiersOf(plan, language).map(({ key, name, price }) => ({
    label: [{ key: `benefits.tiers.${key}`, text: name }],
    childBenefit: ['standardPharmacy', 'preferredPharmacy'].map(kind => ({
      label: [{ key: `benefits.groupings.${kind}.value`, text: '' }],
      value: [{ valueKeyText: [{ key: 'benefitstext.copay', text: price }] }],
    })),
  })),
});
