import type { ComponentProps } from 'react';
import { AmountRow } from '../blocks/AmountRow';

/** The price in a network, or in one of its tiers. */
export interface NetworkPrice {
  network: string;
  amount: string;
}

interface PriceRowProps extends Pick<ComponentProps<typeof AmountRow>, 'label' | 'tip'> {
  /** The best price is first. */
  prices: readonly NetworkPrice[];
}

/** A price. If the network's tiers have different ones, it says which tier it is for, and lists the others. */
export function PriceRow({ prices: [first, ...others], ...row }: PriceRowProps) {
  if (!first) return null;
  const notes = others.map(({ network, amount }) => `${network}: ${amount}`);
  return <AmountRow {...row} amount={first.amount} notes={notes.length ? [first.network, ...notes] : []} />;
}
