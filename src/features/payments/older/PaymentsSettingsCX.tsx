import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { PaymentSettings } from '../settings/PaymentSettings';

/** The saved cards and accounts for all plans. */
export default function PaymentsSettingsCX() {
  const texts = useTexts('payments');
  return (
    <>
      <AppHeader text={texts.PaymentSettingsTab} hideMenu />
      <Screen>
        <PaymentSettings />
        <AppText variant="note">{texts.listbillMessage}</AppText>
      </Screen>
    </>
  );
}
