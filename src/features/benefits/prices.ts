import type { Benefit } from './records';

/** A plan with tiers tells the prices of the first one. */
export const PRICED_NETWORKS = ['tier1Network', 'inNetwork'] as const;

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

/** Whether a member who goes where the plan would like them to still has something to pay. */
export const hasCosts = (benefit: Benefit) => firstPrices(benefit).some(({ amount }) => /[1-9]/.test(amount));

/** "In network: $20 copay" */
export const priceLine = ({ where, amount }: Price) => [where, amount].filter(Boolean).join(': ');

const AFTER_DEDUCTIBLE = /^(\S+) .*(after|tras|después) .*deduc/i;

interface Share {
  /** The network, or the places when it is not so everywhere in it. */
  where: string;
  /** Such as "20%"; left out when it is not the same everywhere. */
  share?: string;
}

/** What is left to pay where the plan would like the member to go, if their deductible comes first there. */
export function shareAfterDeductible(benefit: Benefit): Share | undefined {
  const prices = firstPrices(benefit);
  const shares = prices.flatMap(({ where, place, amount }) => {
    const share = AFTER_DEDUCTIBLE.exec(amount)?.[1];
    return share ? { where, place, share } : [];
  });
  const [first, ...others] = shares;
  if (!first) return undefined;
  const where = shares.length === prices.length ? first.where : shares.map(({ place }) => place).join(' · ');
  return others.every(({ share }) => share === first.share) ? { where, share: first.share } : { where };
}
