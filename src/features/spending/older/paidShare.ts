import type { Usage } from '../selectors';

/** The used share as text, such as "05.50%". It can be above 100%. */
export const paidShare = ({ spent, limit }: Usage) =>
  `${((spent / limit) * 100).toFixed(2).padStart(5, '0')}%`;
