import type { NetworkCode } from '../planTerms';
import type { Price } from '../priceLists';

export const cents = (amount: number) => Math.round(amount * 100) / 100;

const NETWORK_DISCOUNT = 0.3;

/** The plan has agreed on lower prices with its network. */
export const agreedPrice = (price: number, network: NetworkCode) =>
  cents(network === 'OON' ? price : price * (1 - NETWORK_DISCOUNT));

/** How much can still count towards the year's limits. */
export interface Room {
  deductible: number;
  outOfPocket: number;
}

/**
 * What the member pays of a price: a fixed amount, or a percentage once the deductible is met. When the year's limit is
 * reached, the plan pays everything.
 */
export function memberShareOf(price: Price, total: number, { deductible, outOfPocket }: Room) {
  if (price === 'no') return { deductible: 0, copay: 0, coinsurance: 0, member: total };
  if (price.startsWith('$')) {
    const copay = cents(Math.min(Number(price.slice(1)), total, outOfPocket));
    return { deductible: 0, copay, coinsurance: 0, member: copay };
  }
  const first = cents(Math.min(deductible, total, outOfPocket));
  const part = ((total - first) * Number.parseInt(price, 10)) / 100;
  const coinsurance = cents(Math.min(part, outOfPocket - first));
  return { deductible: first, copay: 0, coinsurance, member: cents(first + coinsurance) };
}
