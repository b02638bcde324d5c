/*
 * Lists one page of payments with date, amount and running total, and a pager below. Paging is
 * done by the caller's usePages, so this part just draws the payments it is given and passes page
 * changes back.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { Pager } from '@/components/lists/Pager';
import type { usePages } from '@/components/lists/usePages';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { SpendingPoint } from '@/services/member/accumulators';
import { colors } from '@/themes/colors';

/** A list of the member's payments, each with the total so far. */
export function TableView({ pages }: { pages: ReturnType<typeof usePages<SpendingPoint>> }) {
  const texts = useTexts('deductibles');
  const { shown, page, pageCount, onPage } = pages;
  // Covers a year without usable payments; the title and pager are then left out as well.
  if (!shown.length) return <AppText>{texts.deductibleNoData}</AppText>;
  return (
    <>
      <AppText variant="note">{texts.tableTitle}</AppText>
      <RowCard>
        {shown.map((point, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be identical
          <Payment key={position} point={point} />
        ))}
      </RowCard>
      <Pager page={page} pageCount={pageCount} onPage={onPage} />
    </>
  );
}

/**
 * One payment, with a ticked line for each limit that is marked as met.
 */
function Payment({ point }: { point: SpendingPoint }) {
  const texts = useTexts('deductibles');
  const language = useLanguage();
  // A date that can't be formatted is shown as it came, so the row is never left without the one
  // it was sent with.
  const date = formatDate(point.date, 'medium', { language }) ?? point.date;
  // Unmet limits leave a falsy entry, which the filter removes. A payment may show neither line,
  // one or both, and as the two texts differ, each can serve as its own key.
  const reached = [point.isDEDMet && texts.deductibleMet, point.isOOPMet && texts.oopMet].filter(Boolean);
  return (
    <View style={styles.payment}>
      <Label inLine title={texts.date} value={date} variant="bodyBold" />
      <Label inLine title={texts.amountSpent} value={formatMoney(point.claimAmt)} variant="bodyBold" />
      <Label inLine title={texts.yearlyCumulative} value={formatMoney(point.accumulatedClaimAmt)} />
      {reached.map(text => (
        <View key={`${text}`} style={styles.reached}>
          <Icon of={Check} size={18} color={colors.systemPositiveDark} />
          <AppText variant="smallBold">{text}</AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Payments have padding above and below instead of a gap between them, since RowCard, not this
 * component, places them.
 */
const styles = StyleSheet.create({
  payment: { gap: 4, paddingVertical: 15 },
  reached: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
