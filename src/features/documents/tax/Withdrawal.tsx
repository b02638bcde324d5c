import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { TickedButton } from './TickedButton';
import { useTaxEvents } from './useTaxEvents';

/** Explains what it means to get the forms on paper again, and asks for confirmation. */
export function Withdrawal({ onWithdraw, onKeep }: { onWithdraw: () => void; onKeep: () => void }) {
  const texts = useTexts('taxStatements');
  const { count } = useTaxEvents();
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="heading">{texts.withdrawConsentTitle}</AppText>
      <AppText>{texts.withdrawConsentDesc}</AppText>
      <AppText>{texts.withdrawConsentDesc1}</AppText>
      <TickedButton
        terms={texts.withdrawConsentTerms}
        title={texts.withdrawConcentButton1}
        onTick={() => count('Withdraw_Consent', 'Checkbox', texts.withdrawConsentTerms, 'check-box')}
        onPress={() => {
          count('Withdraw_Consent', 'Yes_Withdraw', texts.withdrawConcentButton1);
          onWithdraw();
        }}
      />
      <AppButton
        kind="outlined"
        title={texts.withdrawConcentButton2}
        onPress={() => {
          count('Withdraw_Consent', 'No_Cancel', texts.withdrawConcentButton2);
          onKeep();
        }}
      />
    </Card>
  );
}
