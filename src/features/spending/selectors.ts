import { parseMoney } from '@/format/money';
import type { Accumulators, AccumulatorRow as Row } from '@/services/member/accumulators';

export { type CoveredPerson, useMember, usePerson } from './people';

/** The network in which the member gets care. Some plans have two tiers of doctors in their network. */
export type Network = 'inNetwork' | 'outNetwork' | 'tier1Network' | 'tier2Network' | 'pnNetwork';

type Kind = 'deductible' | 'outOfPocket' | 'coinsurance';

/** One of the plan's limits, and how much of it is used. Numbers that the back end omits are unknown. */
export interface AccumulatorRow {
  /** The back end's group for this row, such as "deductible.familyOOPmax". */
  group: string;
  key: string;
  kind: Kind;
  isFamily: boolean;
  network?: Network;
  limit?: number;
  spent?: number;
  left?: number;
  /** What is left of the family's limit of the same kind. No person in it pays more than that. */
  familyLeft?: number;
  /** The member's share as a percentage. */
  coinsurance?: number;
  isMet: boolean;
  /** False if the back end has left one of the amounts empty. */
  isComplete: boolean;
}

/** Finds the network in the keys of rows. "Tier" may be misspelt as "teir". */
const NETWORKS: readonly (readonly [Network, RegExp])[] = [
  ['tier1Network', /t(ie|ei)r1/i],
  ['tier2Network', /t(ie|ei)r2/i],
  ['pnNetwork', /pnNetwork/],
  ['outNetwork', /OON|outNetwork/],
  ['inNetwork', /INN|inNetwork/],
];

function kindOf(key: string): Kind {
  if (/coinsurance/i.test(key)) return 'coinsurance';
  return /OOP|OutOfPocket/i.test(key) ? 'outOfPocket' : 'deductible';
}

/** The fields that a complete row must have. */
const NEEDED = [
  'amountSpent',
  'contentKey',
  'deductibleAmount',
  'deductibleRemaining',
  'coinsuranceAmount',
] as const;

/** Replaces the limits of a group if the back end sends only its name. */
const UNTOLD: readonly Row[] = [{ key: '' }];

/** The back end's amounts in the format for screens. */
export const accumulatorRows = (answer: Accumulators | null | undefined): AccumulatorRow[] =>
  (answer?.deductibles ?? []).flatMap(group =>
    (group?.data ?? (group ? UNTOLD : [])).map(row => ({
      group: group?.key ?? '',
      key: row.key,
      kind: kindOf(`${group?.key} ${row.key}`),
      isFamily: /family/i.test(row.key || group?.key || ''),
      network: NETWORKS.find(([, pattern]) => pattern.test(row.key))?.[0],
      limit: parseMoney(row.deductibleAmount),
      spent: parseMoney(row.amountSpent),
      left: parseMoney(row.deductibleRemaining),
      coinsurance: parseMoney(row.coinsuranceAmount),
      isMet: Boolean(row.isDeductibleMet || row.isOOPMet),
      isComplete: NEEDED.every(field => row[field] !== ''),
    })),
  );

const isToldIn = (rows?: readonly Row[]) => rows && (!rows.length || rows.some(({ key }) => key));

/** The limits in the plan's answer, which may be empty. Undefined if the answer doesn't mention limits at all. */
export function toldRows(answer: Accumulators | null): AccumulatorRow[] | undefined {
  const groups = answer?.deductibles;
  const isTold = groups && (!groups.length || groups.some(group => isToldIn(group?.data)));
  return isTold ? accumulatorRows(answer) : undefined;
}

const TIERS = ['tier1Network', 'tier2Network'] as const;

/** The networks to choose from, in the back end's order. Tiers are added once one of them has all its amounts. */
export function networksIn(rows: readonly AccumulatorRow[]): Network[] {
  const networks = rows.flatMap(({ kind, network }) =>
    kind !== 'coinsurance' && (network === 'inNetwork' || network === 'outNetwork') ? network : [],
  );
  const tiers = TIERS.filter(tier => rows.some(({ network, isComplete }) => network === tier && isComplete));
  return networks.length ? [...new Set<Network>([...networks, ...tiers])] : [];
}

/**
 * Whether this limit exists. An empty amount means that the plan has no such limit, whereas a missing one is unknown.
 */
export const isLimit = ({ kind, limit, isComplete }: AccumulatorRow) =>
  kind !== 'coinsurance' && (limit !== undefined || isComplete);

/** Adds what is left of the family's limit to a person's own. */
export function withFamily(rows: readonly AccumulatorRow[], row: AccumulatorRow): AccumulatorRow {
  const usage = usageOf(
    rows.find(({ isFamily, kind, network }) => isFamily && kind === row.kind && network === row.network),
  );
  return row.isFamily || typeof usage === 'string' ? row : { ...row, familyLeft: usage.left };
}

interface Choice {
  /** Undefined if the plan doesn't distinguish between people. In this case, all its limits count. */
  isFamily: boolean | undefined;
  /** If there are several, the first one with an amount is used. */
  networks: readonly Network[];
}

/** The limits of one person, or of the whole family, in a network. */
export function amountsFor(rows: readonly AccumulatorRow[], { isFamily, networks }: Choice) {
  const isForAll = isFamily ?? !rows.some(row => !row.isFamily && row.limit !== undefined);
  const find = (isWanted: (row: AccumulatorRow) => boolean) =>
    networks.flatMap(network => rows.find(row => row.network === network && isWanted(row)) ?? [])[0];
  const limitOf = (kind: Kind) => {
    const isAsked = (row: AccumulatorRow) => row.kind === kind && row.isFamily === isForAll;
    const limit =
      find(row => isAsked(row) && row.limit !== undefined) ??
      find(row => isAsked(row) && isLimit(row)) ??
      rows.find(row => isAsked(row) && !row.key) ??
      find(isAsked);
    return limit && withFamily(rows, limit);
  };
  return {
    deductible: limitOf('deductible'),
    outOfPocket: limitOf('outOfPocket'),
    coinsurance: find(({ coinsurance }) => coinsurance !== undefined),
  };
}

export interface Usage {
  limit: number;
  spent: number;
  left: number;
}

/**
 * How much of a limit is used. "none": the plan has no such limit. "unknown": the limit or the amount spent is missing.
 */
export function usageOf(row: Partial<AccumulatorRow> | undefined): Usage | 'none' | 'unknown' {
  if (!row) return 'unknown';
  const { limit, isMet, isComplete } = row;
  if (limit === 0 || (limit === undefined && isComplete === false)) return 'none';
  if (limit === undefined) return 'unknown';
  const spent = row.spent ?? (row.left === undefined ? undefined : limit - row.left);
  if (spent === undefined) return 'unknown';
  return { limit, spent, left: isMet ? 0 : Math.max(row.left ?? limit - spent, 0) };
}

/**
 * The amount left until the plan pays more. This is the rest of the person's own limit or, if that is less, of the
 * family's.
 */
export function toGo(row: Partial<AccumulatorRow> | undefined) {
  const usage = usageOf(row);
  if (typeof usage === 'string') return undefined;
  const familyLeft = row?.familyLeft ?? Number.POSITIVE_INFINITY;
  return {
    amount: Math.min(usage.left, familyLeft),
    isOfFamily: row?.isFamily === true || familyLeft < usage.left,
  };
}
