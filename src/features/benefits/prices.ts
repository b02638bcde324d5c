import type { Benefit } from './records';

interface Price {
  /** The network or tier, or the place when it is not the same everywhere. */
  where: string;
  amount: string;
}

/** What a benefit costs where the plan would like the member to go: the first network or tier of each place. */
const firstPrices = ({ value, childBenefit, label }: Benefit): (Price & { place: string })[] =>
  value[0]
    ? [{ where: value[0].network, amount: value[0].amount, place: label }]
    : childBenefit.flatMap(firstPrices);

/** The price to name beside a benefit in a list, if it has one. */
export function priceOf(benefit: Benefit): Price | undefined {
  const [first, ...others] = firstPrices(benefit);
  if (!first) return undefined;
  const isSameEverywhere = others.every(({ amount }) => amount === first.amount);
  return { where: isSameEverywhere ? first.where : first.place, amount: first.amount };
}
