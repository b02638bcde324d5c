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

const SECOND = {
  doctors: { en: 'with other doctors in your network', es: 'con otros médicos de su red' },
  pharmacies: { en: 'at other pharmacies in your network', es: 'en otras farmacias de su red' },
};

/** "$45 copay", as in the list of benefits. In plans with tiers, the second one may have another price. */
export function priceIn(
  plan: Plan,
  care: KindName,
  language: Language,
  second: keyof typeof SECOND = 'doctors',
) {
  const [first, ...others] = new Set(pricesIn(plan, care, language, false));
  return [first, ...others.map(price => `${price} ${SECOND[second][language]}`)].join(', ');
}

/** The price outside the plan's network. Undefined if the plan doesn't pay there. */
export const priceOutside = (plan: Plan, care: KindName, language: Language) =>
  pricesIn(plan, care, language, true)[0];

/** The price of each kind of medicine. */
export const medicinePrices = (plan: Plan, language: Language) =>
  medicines.map((name, place) => {
    const [care] = medicineTiers[place] ?? ['generic'];
    return `${name[language]}: ${priceIn(plan, care, language, 'pharmacies')}`;
  });
