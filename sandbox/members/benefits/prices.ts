import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import { words } from '../../care/table';
import type { Plan } from '../plans';
import { networksOf, termsOf } from '../planTerms';
import type { Care, Price } from '../priceLists';

type Value = NonNullable<MemberBenefit['value']>[number];

const NOT_COVERED = words('Not covered', 'No está cubierto');
const COPAY = words('copay', 'de copago');
const SHARE = words('after deductible', 'tras el deducible');
const PART = words('of the price', 'del precio');

function amountOf(price: Price, hasDeductible: boolean, language: Language) {
  if (price === 'no') return { value: NOT_COVERED[language], valueType: '' };
  if (price === '$0') return { value: price, valueType: '' };
  if (price.startsWith('$')) return { value: price, valueType: COPAY[language] };
  return { value: price, valueType: (hasDeductible ? SHARE : PART)[language] };
}

/** What this kind of care costs on a plan: one value for each network or tier. */
export function valuesFor({ contract }: Plan, care: Care, language: Language): Value[] {
  const { priceList, limits } = termsOf(contract.contractNumber);
  const networks = networksOf(contract.contractNumber);
  const hasDeductible = (position: number) => {
    const network = networks[position];
    return network !== undefined && limits[network]?.deductible !== undefined;
  };
  return priceList.columns.map((column, position) => ({
    valueKeyText: [{ key: `network.${position + 1}`, text: column[language] }],
    valueAmounts: [amountOf(priceList.prices[care][position] ?? 'no', hasDeductible(position), language)],
  }));
}
