import type { Language } from '../../../src/services/member/session';
import { medicines } from '../../members/benefits/names';
import { medicineTiers } from '../../members/benefits/pricedBenefits';
import { priceInWords, valuesFor } from '../../members/benefits/prices';
import type { KindName } from '../../members/kindsOfCare';
import type { Plan } from '../../members/plans';
import { networksOf } from '../../members/planTerms';

const pricesIn = (plan: Plan, care: KindName, language: Language, isOutside: boolean) => {
  const networks = networksOf(plan.contract.contractNumber);
  return valuesFor(plan, care, language)
    .filter((_value, position) => (networks[position] === 'OON') === isOutside)
    .map(priceInWords);
};

/** "$45 copay", as the benefits say it. Plans with tiers may have another price in the second. */
export function priceIn(plan: Plan, care: KindName, language: Language) {
  const [first, ...others] = new Set(pricesIn(plan, care, language, false));
  const second = language === 'es' ? 'con otros médicos de su red' : 'with other doctors in your network';
  return [first, ...others.map(price => `${price} ${second}`)].join(', ');
}

/** The same with providers who don't belong to the plan's network. Nothing where the plan pays none of it. */
export const priceOutside = (plan: Plan, care: KindName, language: Language) =>
  pricesIn(plan, care, language, true)[0];

/** What each kind of medicine costs. */
export const medicinePrices = (plan: Plan, language: Language) =>
  medicines.map((name, place) => {
    const [care] = medicineTiers[place] ?? ['generic'];
    return `${name[language]}: ${priceIn(plan, care, language)}`;
  });
