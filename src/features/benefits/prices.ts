import type { Benefit } from './records';

/** In plans with tiers, the first tier's prices are shown. */
export const PRICED_NETWORKS = ['tier1Network', 'inNetwork'] as const;

interface Price {
  /** The network or tier, or the place of care if prices differ by place. */
  where: string;
  amount: string;
}

/** The prices that the plan favours: those of the first network or tier for each place. */
const firstPrices = ({ value, childBenefit, label }: Benefit): (Price & { place: string })[] =>
  value[0]
    ? [{ where: value[0].network, amount: value[0].amount, place: label }]
    : childBenefit.flatMap(firstPrices);

/** The price that a list shows next to a benefit, if it has one. */
export function priceOf(benefit: Benefit): Price | undefined {
  const [first, ...others] = firstPrices(benefit);
  if (!first) return undefined;
  const isSameEverywhere = others.every(({ amount }) => amount === first.amount);
  return { where: isSameEverywhere ? first.where : first.place, amount: first.amount };
}

/** Whether members still have something to pay where the plan prefers them to go. */
export const hasCosts = (benefit: Benefit) => firstPrices(benefit).some(({ amount }) => /[1-9]/.test(amount));

/** "In network: $20 copay" */
export const priceLine = ({ where, amount }: Price) => [where, amount].filter(Boolean).join(': ');

const AFTER_DEDUCTIBLE = /^(\S+) .*(after|tras|después) .*deduc/i;

interface Share {
  /** The network, or the places if the share isn't the same in all of it. */
  where: string;
  /** Such as "20%". Omitted if it varies. */
  share?: string;
}

/** The member's share where the plan prefers them to go, if they must pay the deductible first there. */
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
