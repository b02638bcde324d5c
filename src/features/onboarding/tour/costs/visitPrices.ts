import type { Benefits } from '@/services/member/benefits';
import { benefitsAt, isFirstCalled, pricesInNetwork } from './benefitTree';
import { costOf, isQuenlar, isVisits, wordsOf } from './careCosts';
import type { NetworkPrice } from './PriceRow';

interface VisitPrice {
  name: string;
  /** Tiers that take the same stand there once. */
  prices: readonly NetworkPrice[];
}

/** What visits to doctors of the plan's network cost. Nothing where the plan's benefits don't tell. */
export function visitPrices({ memberBenefit }: Partial<Benefits>): VisitPrice[] {
  return benefitsAt(memberBenefit, [
    isFirstCalled('benefits.headers.os.value'),
    isVisits,
    benefit => !isQuenlar(benefit),
  ])
    .map(benefit => ({
      name: benefit.label?.[0]?.text ?? '',
      prices: pricesInNetwork(benefit)
        .map(({ network, value }) => {
          const cost = costOf(value);
          return { network, amount: (cost?.startsWith('$') ? cost : wordsOf(value)) ?? '' };
        })
        .filter(
          ({ amount }, place, all) => amount && all.findIndex(other => other.amount === amount) === place,
        ),
    }))
    .filter(({ prices }) => prices.length);
}
