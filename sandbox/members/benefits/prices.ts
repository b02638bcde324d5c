import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import type { Words } from '../claims/catalogue';
import type { Plan } from '../plans';
import { words } from './names';

type Value = NonNullable<MemberBenefit['value']>[number];

/** What kinds of care a plan sets a price for. */
export type Care =
  | 'free'
  | 'visit'
  | 'specialist'
  | 'urgent'
  | 'emergency'
  | 'test'
  | 'hospital'
  | 'generic'
  | 'brand'
  | 'specialty';

/** A fixed sum, a part of the price, or nothing but "no". */
type Price = `$${number}` | `${number}%` | 'no';

interface PriceList {
  /** Where the member goes, or who pays. */
  columns: readonly Words[];
  /** One for each column. */
  prices: Readonly<Record<Care, readonly Price[]>>;
}

const inNetwork = words('In network', 'Dentro de la red');
const outOfNetwork = words('Out of network', 'Fuera de la red');

const LISTS = {
  individual: {
    columns: [inNetwork, outOfNetwork],
    prices: {
      free: ['$0', 'no'],
      visit: ['$35', 'no'],
      specialist: ['$60', 'no'],
      urgent: ['$75', '$75'],
      emergency: ['20%', '20%'],
      test: ['20%', 'no'],
      hospital: ['30%', 'no'],
      generic: ['$10', 'no'],
      brand: ['$45', 'no'],
      specialty: ['30%', 'no'],
    },
  },
  group: {
    columns: [
      words('Tier 1 in network', 'Nivel 1 dentro de la red'),
      words('Tier 2 in network', 'Nivel 2 dentro de la red'),
      outOfNetwork,
    ],
    prices: {
      free: ['$0', '$0', '40%'],
      visit: ['$20', '$40', '40%'],
      specialist: ['$35', '$60', '40%'],
      urgent: ['$50', '$50', '40%'],
      emergency: ['$250', '$250', '$250'],
      test: ['10%', '20%', '40%'],
      hospital: ['10%', '20%', '40%'],
      generic: ['$5', '$15', '40%'],
      brand: ['$30', '$50', '40%'],
      specialty: ['20%', '20%', '40%'],
    },
  },
  medicare: {
    columns: [inNetwork],
    prices: {
      free: ['$0'],
      visit: ['$0'],
      specialist: ['$15'],
      urgent: ['$25'],
      emergency: ['$90'],
      test: ['$0'],
      hospital: ['$295'],
      generic: ['$0'],
      brand: ['$42'],
      specialty: ['33%'],
    },
  },
  supplement: {
    columns: [words('You pay', 'Usted paga')],
    prices: {
      free: ['$0'],
      visit: ['$0'],
      specialist: ['$0'],
      urgent: ['$0'],
      emergency: ['$0'],
      test: ['$0'],
      hospital: ['$0'],
      generic: ['no'],
      brand: ['no'],
      specialty: ['no'],
    },
  },
} satisfies Record<string, PriceList>;

function listFor({ contract, flags }: Plan): PriceList {
  if (flags.isMedSupp) return LISTS.supplement;
  if (flags.medicare) return LISTS.medicare;
  return contract.segment?.includes('Group') ? LISTS.group : LISTS.individual;
}

const NOT_COVERED = words('Not covered', 'No está cubierto');
const COPAY = words('copay', 'de copago');
const SHARE = words('after deductible', 'tras el deducible');

function amountOf(price: Price, language: Language) {
  if (price === 'no') return { value: NOT_COVERED[language], valueType: '' };
  if (price === '$0') return { value: price, valueType: '' };
  return { value: price, valueType: (price.startsWith('$') ? COPAY : SHARE)[language] };
}

/** What this kind of care costs on a plan: one value for each network or tier. */
export function valuesFor(plan: Plan, care: Care, language: Language): Value[] {
  const { columns, prices } = listFor(plan);
  return columns.map((column, position) => ({
    valueKeyText: [{ key: `network.${position + 1}`, text: column[language] }],
    valueAmounts: [amountOf(prices[care][position] ?? 'no', language)],
  }));
}
