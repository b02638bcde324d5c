import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { getStartToCome, hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { fontPoints } from '@/themes/fontUnit';
import type { ProviderRecord } from '../selectors';
import { isWeighedByPrice, joiningDay } from './marks';

/** What the member pays there and, if that applies only later, from which day. */
function usePrices() {
  const { fromDay } = useTexts('providerSearch');
  const language = useLanguage();
  const startsOn = useSelector(getStartToCome);
  return ({ estimatedCostShare, laterCostShare, ...provider }: ProviderRecord) => {
    const day = typeof laterCostShare === 'number' ? joiningDay(provider) : startsOn;
    const date = day && (formatDate(day, 'short', { language }) ?? day);
    return date
      ? { cost: laterCostShare ?? estimatedCostShare, from: fill(fromDay, { date }) }
      : { cost: estimatedCostShare, from: undefined };
  };
}

/** What the member pays there, or why that's unknown. */
export function useCostWords() {
  const texts = useTexts('providerSearch');
  const hasEnded = useSelector(hasPlanEnded);
  const priceOf = usePrices();
  return (provider: ProviderRecord, isPricing: boolean) => {
    const { cost, from } = priceOf(provider);
    if (hasEnded || !isWeighedByPrice(provider)) return '';
    if (provider.notCovered) return texts.costNotCovered;
    if (typeof cost !== 'number')
      return isPricing ? texts.costComing : (provider.dependsOn ?? texts.costUnknown);
    const amount = formatMoney(cost, { cents: 'never' });
    const words = cost === 0 ? texts.youPayNothing : fill(texts.youPay, { amount });
    return from ? `${from} · ${words}` : words;
  };
}

interface CostShareProps {
  provider: ProviderRecord;
  /** The cost is still loading. */
  isPricing: boolean;
  /** What the amount is for, such as "for a visit". */
  note?: string;
}

/** The price at the edge of a card, where members can compare it. Its space is reserved while it's loading. */
export function CostShare({ provider, isPricing, note }: CostShareProps) {
  const texts = useTexts('providerSearch');
  const costWords = useCostWords();
  const hasEnded = useSelector(hasPlanEnded);
  const { fontScale } = useWindowDimensions();
  // On wide screens, the text for what the amount covers fits on one line.
  const width = useIsWide() ? 110 : 86;
  const { cost, from } = usePrices()(provider);
  const paidFor = provider.pricedFor ?? note;
  if (hasEnded) return null;
  return (
    <View style={[styles.cost, { flexBasis: fontPoints(width) * fontScale }]}>
      {cost ? (
        <>
          <AppText variant="note" style={styles.right}>
            {from ?? texts.youPayAbout}
          </AppText>
          <AppText variant="amount" style={styles.right}>
            {formatMoney(cost, { cents: 'never' })}
          </AppText>
        </>
      ) : (
        <AppText variant={cost === 0 ? 'smallBold' : 'note'} style={styles.right}>
          {costWords(provider, isPricing)}
        </AppText>
      )}
      {typeof cost === 'number' && paidFor ? (
        <AppText variant="note" style={styles.right}>
          {paidFor}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  /** On a line of its own, as on small phones, it uses all of it. */
  cost: { flexGrow: 1, minHeight: 68 },
  right: { textAlign: 'right' },
});
