import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { ReviewedLine } from './ReviewPayment';

interface CheckingProps {
  lines: readonly ReviewedLine[];
  onCheck: () => Promise<void>;
  /** The plan has no such payment yet: sending it again can't pay twice. */
  onSendAgain?: () => Promise<void>;
  /** Past the form behind this page: it would ask for the same payment. */
  onBack?: () => void;
}

/** No answer came. The app looks on by itself, and nobody is asked to pay until it is known what became of the payment. */
export function Checking({ lines, onCheck, onSendAgain, onBack }: CheckingProps) {
  const texts = useTexts('payments');
  useHardwareBack(() => {
    onBack?.();
    return true;
  }, Boolean(onBack));
  const rows = [
    onSendAgain
      ? [texts.mayStillArrive, texts.mayStillArriveNote]
      : [texts.dontPayAgain, texts.dontPayAgainNote],
    [texts.mayClose, texts.mayCloseNote],
  ] as const;
  return (
    <>
      <AppHeader text={texts.center} onBack={onBack} hideMenu />
      <Screen>
        <AppText variant="title">{onSendAgain ? texts.notFoundTitle : texts.checkingTitle}</AppText>
        <AppText variant="amount">{formatMoney(totalOf(lines))}</AppText>
        <RowCard>
          {rows.map(([title, note]) => (
            <Label key={title} title={note} value={title} variant="bodyBold" style={styles.row} />
          ))}
        </RowCard>
        <AppButton kind="outlined" title={texts.checkAgain} onPress={onCheck} />
        {onSendAgain ? <AppButton kind="link" title={texts.sendAgain} onPress={onSendAgain} /> : null}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'column-reverse', paddingVertical: 12 } });
