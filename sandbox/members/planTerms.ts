import { type KindName, kindOfCare, type Rate } from './kindsOfCare';
import { dental, group, individual, medicare, type Price, type PriceList, supplement } from './priceLists';

export type NetworkCode = 'INN' | 'OON' | 'Tier1' | 'Tier2';

/** The most that members pay: before the plan starts to pay, and in a year. If omitted, there is no such limit. */
export interface Limits {
  deductible?: number;
  outOfPocket?: number;
}

interface PlanTerms {
  priceList: PriceList;
  limits: Partial<Record<NetworkCode, Limits>>;
  /** Care that doesn't count towards the limits, and costs the same after they are reached. */
  uncounted?: readonly Rate[];
}

/** The plan's number at pharmacies and doctors, which is the same for everybody. */
export const GROUP_NUMBER = '70420';

const hmo: PlanTerms = {
  priceList: individual,
  limits: { INN: { deductible: 1500, outOfPocket: 6000 }, OON: { deductible: 4500 } },
};
const pellar: PlanTerms = {
  priceList: individual,
  limits: { INN: { deductible: 1000, outOfPocket: 4000 }, OON: { deductible: 3000 } },
};
/** In Medicare Advantage, it has a yearly limit of its own. */
const FROM_THE_PHARMACY: readonly Rate[] = ['generic', 'brand', 'specialty'];

const specialCare: PlanTerms = {
  priceList: medicare,
  limits: { INN: { outOfPocket: 3400 } },
  uncounted: FROM_THE_PHARMACY,
};

/**
 * What plans cost their members, by contract number. This is the source of these figures for all pages, so that the ID
 * card, the benefits, the claims and the spending show the same.
 */
const terms: Readonly<Record<string, PlanTerms>> = {
  C1001: hmo,
  C1007: hmo,
  C1009: hmo,
  C1011: hmo,
  C1012: hmo,
  C1065: hmo,
  C1066: hmo,
  C1010: {
    priceList: individual,
    limits: { INN: { deductible: 800, outOfPocket: 5000 }, OON: { deductible: 2400 } },
  },
  C1002: specialCare,
  C1013: specialCare,
  // It pays everything that Medicare leaves, so there is nothing to limit.
  C1003: { priceList: supplement, limits: { INN: {} } },
  C1004: {
    priceList: group,
    limits: {
      Tier1: { deductible: 500, outOfPocket: 3000 },
      Tier2: { deductible: 1500, outOfPocket: 5000 },
      INN: { deductible: 1500, outOfPocket: 5000 },
      OON: { deductible: 4000, outOfPocket: 12_000 },
    },
  },
  C1014: {
    priceList: individual,
    limits: { INN: { deductible: 250, outOfPocket: 1500 }, OON: { deductible: 750, outOfPocket: 4500 } },
    uncounted: FROM_THE_PHARMACY,
  },
  C1024: { priceList: dental, limits: {} },
  C1034: { priceList: group, limits: {} },
  C1005: {
    priceList: individual,
    limits: { INN: { deductible: 2000, outOfPocket: 7500 }, OON: { deductible: 6000, outOfPocket: 15_000 } },
  },
  C1008: pellar,
  C1018: pellar,
};

export const termsOf = (contract = ''): PlanTerms => terms[contract] ?? { priceList: individual, limits: {} };

/** The limits in the network, or in the best of its tiers. The ID card, the tour and the assistant show these. */
export function ownLimitsOf(contract?: string): Limits {
  const { INN = {}, Tier1 = INN } = termsOf(contract).limits;
  return Tier1;
}

/** A family's limits are this many times those of one person. */
export const FAMILY = 2;

/** The networks that the plan pays in, best first. Care in a tier also counts as care in the network. */
export function networksOf(contract?: string): NetworkCode[] {
  const limits = termsOf(contract).limits;
  return 'Tier1' in limits ? ['Tier1', 'Tier2', 'OON'] : ['INN', 'OON'];
}

/** In an emergency, all hospitals count as part of the network. */
export const isPaidAnywhere = (kind: KindName) => ['emergency', 'abroad'].includes(kindOfCare(kind).rate);

/** What members pay for a kind of care, with one price for each column of the price list. */
export function pricesOf(contract: string | undefined, kind: KindName, isChild = false): readonly Price[] {
  const { columns, prices, unpaid = [], freeForChildren = [] } = termsOf(contract).priceList;
  const isFree = isChild && freeForChildren.includes(kind);
  const listed = unpaid.includes(kind) && !isFree ? undefined : prices[kindOfCare(kind).rate];
  return columns.map((_column, position) => listed?.[position] ?? 'no');
}

/** Whether the plan covers it in at least one network. */
export const isCovered = (contract: string | undefined, kind: KindName, isChild = false) =>
  pricesOf(contract, kind, isChild).some(price => price !== 'no');

/**
 * The price at a doctor, hospital or pharmacy of this network, by default the plan's own. With a supplement, members
 * can go to anybody. Other plans with only one column don't pay anything outside their network.
 */
export function priceOf(
  contract: string | undefined,
  kind: KindName,
  network?: NetworkCode,
  isChild = false,
): Price {
  const [first = 'no', ...others] = pricesOf(contract, kind, isChild);
  if (network === 'Tier2') return others[0] ?? first;
  if (network !== 'OON' || isPaidAnywhere(kind) || termsOf(contract).priceList === supplement) return first;
  return others.at(-1) ?? 'no';
}
