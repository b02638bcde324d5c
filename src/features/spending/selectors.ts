import { parseMoney } from '@/format/money';
import type { Accumulators, AccumulatorRow as Row } from '@/services/member/accumulators';

export { type CoveredPerson, useMember, usePerson } from './people';

/** Where the member goes for care. Some plans have two tiers of doctors inside their network. */
export type Network = 'inNetwork' | 'outNetwork' | 'tier1Network' | 'tier2Network' | 'pnNetwork';

type Kind = 'deductible' | 'outOfPocket' | 'coinsurance';

/** One limit of the plan, and how far it is used. A number that the back end leaves out is not known. */
export interface AccumulatorRow {
  /** The group that the back end lists it in, such as "deductible.familyOOPmax". */
  group: string;
  key: string;
  kind: Kind;
  isFamily: boolean;
  network?: Network;
  limit?: number;
  spent?: number;
  left?: number;
  /** What is left of the same limit for the whole family: nobody in it pays more than that. */
  familyLeft?: number;
  /** The member's share, in percent. */
  coinsurance?: number;
  isMet: boolean;
  /** False when the back end has left one of its amounts empty. */
  isComplete: boolean;
}

/** How the keys of rows name their network. Both spellings of "tier" occur. */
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

/** A row counts as complete without its other fields. */
const NEEDED = [
  'amountSpent',
  'contentKey',
  'deductibleAmount',
  'deductibleRemaining',
  'coinsuranceAmount',
] as const;

/** Stands for the limits of a group that the back end only names. */
const UNTOLD: readonly Row[] = [{ key: '' }];

/** The back end's amounts as screens draw them. */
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

/** Those that the plan has told of, perhaps none. Nothing when its answer doesn't speak of limits at all. */
export function toldRows(answer: Accumulators | null): AccumulatorRow[] | undefined {
  const groups = answer?.deductibles;
  const isTold = groups && (!groups.length || groups.some(group => isToldIn(group?.data)));
  return isTold ? accumulatorRows(answer) : undefined;
}

const TIERS = ['tier1Network', 'tier2Network'] as const;

/** The networks to choose from, in the back end's order. Tiers are offered beside a network, once all is known of one. */
export function networksIn(rows: readonly AccumulatorRow[]): Network[] {
  const networks = rows.flatMap(({ kind, network }) =>
    kind !== 'coinsurance' && (network === 'inNetwork' || network === 'outNetwork') ? network : [],
  );
  const tiers = TIERS.filter(tier => rows.some(({ network, isComplete }) => network === tier && isComplete));
  return networks.length ? [...new Set<Network>([...networks, ...tiers])] : [];
}

/** A blank amount says that the plan has no such limit. One that is missing isn't known. */
export const isLimit = ({ kind, limit, isComplete }: AccumulatorRow) =>
  kind !== 'coinsurance' && (limit !== undefined || isComplete);

/** A person's limit with what the family has left of its own one. */
export function withFamily(rows: readonly AccumulatorRow[], row: AccumulatorRow): AccumulatorRow {
  const usage = usageOf(
    rows.find(({ isFamily, kind, network }) => isFamily && kind === row.kind && network === row.network),
  );
  return row.isFamily || typeof usage === 'string' ? row : { ...row, familyLeft: usage.left };
}

interface Choice {
  /** Left out when the plan tells nobody apart: then whichever limits it has count. */
  isFamily: boolean | undefined;
  /** Of several, the first one that has an amount counts. */
  networks: readonly Network[];
}

/** What one person, or the family as a whole, pays in a network. */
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

/** How far a limit is used. "none": the plan has no such limit. "unknown": nobody has told it, or how much was spent. */
export function usageOf(row: Partial<AccumulatorRow> | undefined): Usage | 'none' | 'unknown' {
  if (!row) return 'unknown';
  const { limit, isMet, isComplete } = row;
  if (limit === 0 || (limit === undefined && isComplete === false)) return 'none';
  if (limit === undefined) return 'unknown';
  const spent = row.spent ?? (row.left === undefined ? undefined : limit - row.left);
  if (spent === undefined) return 'unknown';
  return { limit, spent, left: isMet ? 0 : Math.max(row.left ?? limit - spent, 0) };
}

/** How far it is until the plan pays more: to the person's own limit or, where that comes first, to the family's. */
export function toGo(row: Partial<AccumulatorRow> | undefined) {
  const usage = usageOf(row);
  if (typeof usage === 'string') return undefined;
  const familyLeft = row?.familyLeft ?? Number.POSITIVE_INFINITY;
  return {
    amount: Math.min(usage.left, familyLeft),
    isOfFamily: row?.isFamily === true || familyLeft < usage.left,
  };
}
