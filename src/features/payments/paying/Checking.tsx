import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { totalOf } from '../rules/review';
import type { ReviewedLine } from './ReviewPayment';

interface CheckingProps {
  lines: readonly ReviewedLine[];
  onCheck: () => Promise<void>;
}

/** No answer came. Nobody is asked to pay until it is known what became of the payment. */
export function Checking({ lines, onCheck }: CheckingProps) {
  const texts = useTexts('payments');
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen>
        <AppText variant="title">{texts.checkingTitle}</AppText>
        <AppText variant="amount">{formatMoney(totalOf(lines))}</AppText>
        <RowCard>
          <Label
            title={texts.dontPayAgainNote}
            value={texts.dontPayAgain}
            variant="bodyBold"
            style={styles.row}
          />
          <Label title={texts.mayCloseNote} value={texts.mayClose} variant="bodyBold" style={styles.row} />
        </RowCard>
        <AppButton kind="outlined" title={texts.checkAgain} onPress={onCheck} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'column-reverse', paddingVertical: 12 } });
