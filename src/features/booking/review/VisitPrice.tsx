import { costCalls } from '@/care/slice/costCalls';
import { myCareTeam } from '@/care/state';
import { AppText } from '@/components/text/AppText';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import type { BookedProvider } from '../provider';

/** What the member pays for a visit here. */
export function VisitPrice({ provider }: { provider: BookedProvider }) {
  const texts = useTexts('appointmentScheduling');
  const locale = useLanguage().toUpperCase();
  const { providerKey, providerAddressKey: addressKey } = provider;
  const { state, answer } = useAnswer(
    myCareTeam,
    costCalls.getProviderCostDetails,
    providerKey ? { locale, providerKey, addressKey } : undefined,
  );
  const amount = answer?.estimatedCostShare;
  if (typeof amount === 'number')
    return (
      <AppText variant="bodyBold">
        {amount ? fill(texts.payAbout, { amount: formatPrice(amount) }) : texts.payNothing}
      </AppText>
    );
  const isComing = providerKey && state === 'loading';
  return <AppText>{isComing ? texts.priceComing : texts.priceUnknown}</AppText>;
}
