import { Linking } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';

/** For caregivers who may see the account, but can't pay from it. */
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
