/*
 * Turns the prices for one kind of care on a plan into keyed values with a translated unit.
 * valuesFor reads the plan's terms and pairs each column heading with the price at the same
 * position, so both lists must keep the same order. amountOf splits a price into number and unit,
 * and priceInWords joins them again.
 */
import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import { words } from '../../words';
import type { KindName } from '../kindsOfCare';
import type { Plan } from '../plans';
import { isPaidAnywhere, networksOf, pricesOf, termsOf } from '../planTerms';
import type { Price } from '../priceLists';

type Value = NonNullable<MemberBenefit['value']>[number];

const NOT_COVERED = words('Not covered', 'No está cubierto');
const COPAY = words('copay', 'de copago');
const SHARE = words('after deductible', 'después del deducible');
const PART = words('of the price', 'del precio');
const ANYWHERE = words('At any hospital', 'En cualquier hospital');

function amountOf(price: Price, hasDeductible: boolean, language: Language) {
  if (price === 'no') return { value: NOT_COVERED[language], valueType: '' };
  // This has to come before the test for "$", or free care would read "$0 copay". What is left
  // after both is a share, so "20%" becomes "20% after deductible", or "20% of the price" without
  // a deductible.
  if (price === '$0') return { value: price, valueType: '' };
  if (price.startsWith('$')) return { value: price, valueType: COPAY[language] };
  return { value: price, valueType: (hasDeductible ? SHARE : PART)[language] };
}

/** "$45 copay" */
export const priceInWords = ({ valueAmounts: [amount] = [] }: Value) =>
  [amount?.value, amount?.valueType].filter(Boolean).join(' ');

/** The price of a kind of care on a plan: one value for each network or tier. */
export function valuesFor({ contract }: Plan, kind: KindName, language: Language, isChild = false): Value[] {
  const { contractNumber } = contract;
  const { priceList, limits } = termsOf(contractNumber);
  const networks = networksOf(contractNumber);
  const hasDeductible = (position: number) => {
    // A column without a network at its position counts as having no deductible.
    const network = networks[position];
    return network !== undefined && limits[network]?.deductible !== undefined;
  };
  // Care that is paid anywhere has a single column, so only the first price is used.
  const columns = isPaidAnywhere(kind) ? [ANYWHERE] : priceList.columns;
  const prices = pricesOf(contractNumber, kind, isChild);
  return columns.map((column, position) => ({
    valueKeyText: [{ key: `network.${position + 1}`, text: column[language] }],
    valueAmounts: [amountOf(prices[position] ?? 'no', hasDeductible(position), language)],
  }));
}
