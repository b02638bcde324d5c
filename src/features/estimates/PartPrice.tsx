import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { PricedPart } from './parts';

/** What one part costs the member. Says so if the price is unknown or incomplete. */
export function PartPrice({ part: { cost, isGapped } }: { part: PricedPart }) {
  const { noPrice } = useTexts('setsOfServicesCompare');
  const { orMore } = useTexts('providerSearch');
  if (cost === null)
    return (
      <AppText variant="smallBold" color={colors.cautionText}>
        {noPrice}
      </AppText>
    );
  const amount = formatMoney(cost);
  return <AppText variant="bodyBold">{isGapped ? fill(orMore, { amount }) : amount}</AppText>;
}
