export { plain } from '../src/format/plain';

/** "$1,234.50" */
export const dollars = (amount: unknown) =>
  Number(amount ?? 0).toLocaleString('en-US', { style: 'currency', currency: 'USD' });
