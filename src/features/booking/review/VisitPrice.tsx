/*
 * Asks for the cost of a visit to one provider on one day and puts the answer into a single line.
 * The answer passes several checks in order: care that isn't covered comes first, then a missing
 * or inapplicable price, and only then an amount. A price is held back if it ends before the visit
 * or if the plan has ended by that day.
 */
import { useSelector } from 'react-redux';
import { costCalls } from '@/care/calls/costCalls';
import { usePriceEnd } from '@/care/costs/usePriceTime';
import { myCareTeam } from '@/care/state';
import { AppText } from '@/components/text/AppText';
import { formatPrice } from '@/format/money';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { phaseOf } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import type { BookedProvider } from '../provider';

interface VisitPriceProps {
  provider: BookedProvider;
  /** The latest day on which the visit may be, as "YYYY-MM-DD". */
  day: string;
}

/** What the member will pay for a visit to this provider on that day. */
export function VisitPrice({ provider, day }: VisitPriceProps) {
  const texts = useTexts('appointmentScheduling');
  const { notPaidFor } = useTexts('providerSearch');
  const locale = useLanguage().toUpperCase();
  const { providerKey, providerAddressKey: addressKey } = provider;
  // Without a provider key there is no question to ask, and the text below is then the unknown
  // price, not the one for loading.
  const { state, answer } = useAnswer(
    myCareTeam,
    costCalls.getProviderCostDetails,
    providerKey ? { locale, providerKey, addressKey, visitDate: day } : undefined,
  );
  /** Some back ends only know today's price, which may not apply by then. */
  const end = usePriceEnd(answer);
  // If the price ends on 31 December, a visit on 5 January makes it outdated, while one on 31
  // December doesn't. A day that can't be read counts as the end itself, so it never makes the
  // price outdated.
  const isOutdated = end !== undefined && (readDate(day) ?? end) > end;
  const hasEnded = phaseOf(useSelector(getCurrentSelectedContract) ?? {}, readDate(day)) === 'ended';
  const { estimatedCostShare: cost, pricedFor: care, notCovered } = answer ?? {};
  if (notCovered) return <AppText>{fill(notPaidFor, { care: notCovered })}</AppText>;
  // Tests the type, because a cost of 0 is a valid price and must reach the text for paying
  // nothing.
  if (typeof cost !== 'number' || hasEnded || isOutdated) {
    const isComing = providerKey && state === 'loading';
    return <AppText>{isComing ? texts.priceComing : texts.priceUnknown}</AppText>;
  }
  const amount = formatPrice(cost);
  const nothing = care ? fill(texts.payNothingFor, { care }) : texts.payNothing;
  const about = care ? fill(texts.payAboutFor, { care, amount }) : fill(texts.payAbout, { amount });
  return <AppText variant="bodyBold">{cost ? about : nothing}</AppText>;
}
