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
  /** Set if the plan hasn't received the payment yet. Sending it again can't charge the member twice. */
  onSendAgain?: () => Promise<void>;
  /** Skips the form behind this page, which would ask for the same payment again. */
  onBack?: () => void;
}

/** Shown if a payment got no answer. The app keeps checking, and nobody is asked to pay until the outcome is known. */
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
