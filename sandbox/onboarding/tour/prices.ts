import type { Language } from '../../../src/services/member/session';
import { medicineTiers } from '../../members/benefits/pricedBenefits';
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

/** What medicine costs by its tier. */
export const tiersOf = (plan: Plan, language: Language) =>
  medicineTiers.map(([care, name]) => `${name[language]}: ${priceIn(plan, care, language)}`);
