import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import type { Plan } from '../plans';
import { termsOf } from '../planTerms';
import type { Care, Price } from '../priceLists';
import { words } from './names';

type Value = NonNullable<MemberBenefit['value']>[number];

const NOT_COVERED = words('Not covered', 'No está cubierto');
const COPAY = words('copay', 'de copago');
const SHARE = words('after deductible', 'tras el deducible');

function amountOf(price: Price, language: Language) {
  if (price === 'no') return { value: NOT_COVERED[language], valueType: '' };
  if (price === '$0') return { value: price, valueType: '' };
  return { value: price, valueType: (price.startsWith('$') ? COPAY : SHARE)[language] };
}

/** What this kind of care costs on a plan: one value for each network or tier. */
export function valuesFor({ contract }: Plan, care: Care, language: Language): Value[] {
  const { columns, prices } = termsOf(contract.contractNumber).priceList;
  return columns.map((column, position) => ({
    valueKeyText: [{ key: `network.${position + 1}`, text: column[language] }],
    valueAmounts: [amountOf(prices[care][position] ?? 'no', language)],
  }));
}
