/*
 * Shows one line with the year's savings, and a tip that puts the amount into a sentence. The
 * figure comes from the annualSummary in the claims slice, which this component reads but doesn't
 * load. Until there is an amount to show, it renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { brand } from '@/themes/brand';
import { claims } from '../../state';

/** How much the plan's prices have saved the member this year, if anything. */
export function AnnualSavings() {
  const texts = useTexts('claims');
  const summary = useSelector((root: object) => claims.read(root).annualSummary);
  const amount = formatMoney(summary?.annualSavings);
  // Compares the formatted texts, so an amount that would read the same as zero is hidden too.
  if (!amount || amount === formatMoney(0)) return null;
  // The end of the tip's sentence differs by app. It follows youHaveSaved and the amount.
  const reason = brand.appId === 'CalveraVaska' ? texts.youHaveSaved2 : texts.youHaveSaved3;
  return (
    <View style={styles.line}>
      <AppText variant="small">{texts.savings}</AppText>
      <AppText variant="smallBold">{amount}</AppText>
      <InfoTip title={texts.savings}>{`${texts.youHaveSaved} ${amount} ${reason}`}</InfoTip>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
});
