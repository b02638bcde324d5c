import { useSelector } from 'react-redux';
import { usePriceEnd } from '@/care/costs/usePriceTime';
import { costCalls } from '@/care/slice/costCalls';
import { myCareTeam } from '@/care/state';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatPrice } from '@/format/money';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract } from '@/member/contracts';
import { phaseOf } from '@/member/planRules';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import type { BookedProvider } from '../provider';

interface VisitPriceProps {
  provider: BookedProvider;
  /** "YYYY-MM-DD": the last one that it may be. */
  day: string;
}

/** What the member pays for a visit here on that day, as far as today's price tells. */
export function VisitPrice({ provider, day }: VisitPriceProps) {
  const texts = useTexts('appointmentScheduling');
  const language = useLanguage();
  const { providerKey, providerAddressKey: addressKey } = provider;
  const { state, answer } = useAnswer(
    myCareTeam,
    costCalls.getProviderCostDetails,
    providerKey ? { locale: language.toUpperCase(), providerKey, addressKey } : undefined,
  );
  const end = usePriceEnd(answer);
  const hasEnded = phaseOf(useSelector(getCurrentSelectedContract) ?? {}, readDate(day)) === 'ended';
  const amount = answer?.estimatedCostShare;
  if (typeof amount !== 'number' || hasEnded) {
    const isComing = providerKey && state === 'loading';
    return <AppText>{isComing ? texts.priceComing : texts.priceUnknown}</AppText>;
  }
  if (end && (readDate(day) ?? end) > end)
    return (
      <AppText>{fill(texts.priceEnds, { date: formatDate(end, 'dayOfYear', { language }) ?? '' })}</AppText>
    );
  return (
    <AppText variant="bodyBold">
      {amount ? fill(texts.payAbout, { amount: formatPrice(amount) }) : texts.payNothing}
    </AppText>
  );
}
