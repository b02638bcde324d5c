import { type KindName, kindOfCare, type Rate } from './kindsOfCare';
import { dental, group, individual, medicare, type Price, type PriceList, supplement } from './priceLists';

export type NetworkCode = 'INN' | 'OON' | 'Tier1' | 'Tier2';

/** What is to be paid at most: before the plan begins to pay, and in a year. Nothing given: there is no such limit. */
export interface Limits {
  deductible?: number;
  outOfPocket?: number;
}

interface PlanTerms {
  priceList: PriceList;
  limits: Partial<Record<NetworkCode, Limits>>;
  /** What doesn't count toward them, and is to be paid even when they are reached. */
  uncounted?: readonly Rate[];
}

/** The plan's own number at the pharmacy and the doctor's, the same for everybody. */
export const GROUP_NUMBER = '70420';

const hmo: PlanTerms = {
  priceList: individual,
  limits: { INN: { deductible: 1500, outOfPocket: 6000 }, OON: { deductible: 4500 } },
};
const pellar: PlanTerms = {
  priceList: individual,
  limits: { INN: { deductible: 1000, outOfPocket: 4000 }, OON: { deductible: 3000 } },
};
/** In Medicare Advantage it has a yearly limit of its own. */
const FROM_THE_PHARMACY: readonly Rate[] = ['generic', 'brand', 'specialty'];

const specialCare: PlanTerms = {
  priceList: medicare,
  limits: { INN: { outOfPocket: 3400 } },
  uncounted: FROM_THE_PHARMACY,
};

/**
 * What plans cost their members, by contract number. Every page that shows one of these figures takes it from here, so
 * that the ID card, the benefits, the claims and the spending say the same.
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
  // It leaves its members nothing to pay that could be limited.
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

/** In the network, where it has tiers in the best of them: the ID card, the tour and the assistant speak of these. */
export function ownLimitsOf(contract?: string): Limits {
  const { INN = {}, Tier1 = INN } = termsOf(contract).limits;
  return Tier1;
}

/** Families have so many times the limits of one person. */
export const FAMILY = 2;

/** Where the plan pays, the best place first. Care within tiers counts as care in the network too. */
export function networksOf(contract?: string): NetworkCode[] {
  const limits = termsOf(contract).limits;
  return 'Tier1' in limits ? ['Tier1', 'Tier2', 'OON'] : ['INN', 'OON'];
}

/** In an emergency every hospital counts as one of the network. */
export const isPaidAnywhere = (kind: KindName) => ['emergency', 'abroad'].includes(kindOfCare(kind).rate);

/** What a plan takes for a kind of care, one price for each column of its list. */
export function pricesOf(contract: string | undefined, kind: KindName, isChild = false): readonly Price[] {
  const { columns, prices, unpaid = [], freeForChildren = [] } = termsOf(contract).priceList;
  const isFree = isChild && freeForChildren.includes(kind);
  const listed = unpaid.includes(kind) && !isFree ? undefined : prices[kindOfCare(kind).rate];
  return columns.map((_column, position) => listed?.[position] ?? 'no');
}

/** Whether it is the plan's business at all, wherever members go for it. */
export const isCovered = (contract: string | undefined, kind: KindName, isChild = false) =>
  pricesOf(contract, kind, isChild).some(price => price !== 'no');

/**
 * With a doctor, a hospital or a pharmacy of the plan's own network, or of another one. Who has a supplement may go to
 * anybody. Other plans without a second column pay nothing outside of their network.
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
