import type { AccumulatorRow } from '../selectors';

interface Usage {
  limit: number;
  spent: number;
  left: number;
}

/** How far a limit is used. "none": the plan has no such limit. "unknown": nobody has told yet how much was spent. */
export function usageOf(row: Partial<AccumulatorRow> | undefined): Usage | 'none' | 'unknown' {
  if (!row?.limit) return 'none';
  const { limit, isMet } = row;
  const spent = row.spent ?? (row.left === undefined ? undefined : limit - row.left);
  if (spent === undefined) return 'unknown';
  return { limit, spent, left: isMet ? 0 : Math.max(row.left ?? limit - spent, 0) };
}

/** The part that is spent, as "05.50%". It may be more than all of it. */
export const paidShare = ({ spent, limit }: Usage) =>
  `${((spent / limit) * 100).toFixed(2).padStart(5, '0')}%`;
