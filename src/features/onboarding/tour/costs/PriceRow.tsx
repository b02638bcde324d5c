import type { ComponentProps } from 'react';
import { AmountRow } from '../blocks/AmountRow';

/** What is to be paid in a network, or in one of its tiers. */
export interface NetworkPrice {
  network: string;
  amount: string;
}

interface PriceRowProps extends Pick<ComponentProps<typeof AmountRow>, 'label' | 'tip'> {
  /** The best one first. */
  prices: readonly NetworkPrice[];
}

/** A price. Where the tiers of a network differ, it says which one it is for, and what the others take. */
export function PriceRow({ prices: [first, ...others], ...row }: PriceRowProps) {
  if (!first) return null;
  const notes = others.map(({ network, amount }) => `${network}: ${amount}`);
  return <AmountRow {...row} amount={first.amount} notes={notes.length ? [first.network, ...notes] : []} />;
}
