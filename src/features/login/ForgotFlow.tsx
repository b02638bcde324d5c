import KeyRound from 'lucide-react-native/icons/key-round';
import UserRound from 'lucide-react-native/icons/user-round';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card, RowCard } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** For members who can't sign in: recovers the user id or password, and says whom to call. */
export default function ForgotFlow() {
  const texts = useTexts('login');
  const recoverUserId = () => {
    sendEvent('login scenario', 'forgot UserID', 'user forgot their UserID');
    NavigationService.navigate('forgotUserID');
  };
  const resetPassword = () => {
    sendEvent('login scenario', 'forgot password', 'user forgot their password');
    NavigationService.navigate('resetPassword');
  };
  return (
    <>
      <AppHeader text="" />
      <Screen>
        <AppText variant="title">{texts.forgotTitle}</AppText>
        <RowCard>
          <LinkRow icon={UserRound} title={texts.forgotUserId} onPress={recoverUserId} />
          <LinkRow icon={KeyRound} title={texts.forgotPassword} onPress={resetPassword} />
        </RowCard>
        <Card>
          <AppText variant="bodyBold">{texts.needHelpPhone}</AppText>
          <PhoneText>{texts.callMessage}</PhoneText>
        </Card>
      </Screen>
    </>
  );
}
