import type { Usage } from '../selectors';

/** The part that is spent, as "05.50%". It may be more than all of it. */
export const paidShare = ({ spent, limit }: Usage) =>
  `${((spent / limit) * 100).toFixed(2).padStart(5, '0')}%`;
