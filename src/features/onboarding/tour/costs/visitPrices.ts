import type { Benefits } from '@/services/member/benefits';
import { benefitsAt, isFirstCalled, pricesInNetwork } from './benefitTree';
import { costOf, isQuenlar, isVisits, wordsOf } from './careCosts';
import type { NetworkPrice } from './PriceRow';

interface VisitPrice {
  name: string;
  /** Tiers with the same price appear only once. */
  prices: readonly NetworkPrice[];
}

/** The prices of visits to doctors in the plan's network. Empty if the plan's benefits don't include them. */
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
