import { Linking } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';

/** For helpers who may look, but not pay from the member's account. */
export function GuestPay() {
  const texts = useTexts('payments');
  const language = useLanguage();
  return (
    <>
      <AppText variant="note">{texts.lookOnly}</AppText>
      <AppButton
        kind="outlined"
        title={texts.payAsGuest}
        onPress={() => Linking.openURL(urlConfig.guestPay[language]).catch(() => {})}
      />
    </>
  );
}
