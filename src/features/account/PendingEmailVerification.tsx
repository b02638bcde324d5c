import MailCheck from 'lucide-react-native/icons/mail-check';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { Icon } from '@/components/Icon';
import { Screen } from '@/components/Screen';
import { NavigationService } from '@/navigation/NavigationService';
import { getOrvStatus } from '@/session/contracts';
import { dashboard } from '@/session/dashboard';
import { useTexts } from '@/session/texts';
import { colors } from '@/themes/colors';

const HOME = { name: 'home' };
const CONTACT_DATA = {
  name: 'myAccount',
  params: { screen: 'myAccountDetailPages', data: '', parentLabel: '' },
};

const emailCheck = (value: string) => ({
  name: 'emailAndMobileVerification',
  params: { data: { type: 'email', value, verified: false }, comingFrom: 'optInValueis' },
});

/** Asks the member to check an email address, now or later. Either way the home lies beneath what follows. */
export default function PendingEmailVerification() {
  const texts = useTexts('pendingEmailVerification');
  const email = useSelector((root: object) => dashboard.read(root).config?.email?.email ?? '');
  const isMedicare = useSelector(getOrvStatus);
  return (
    <Screen
      headerless
      bottom={
        <>
          <AppButton
            title={texts.verifyNow}
            onPress={() => NavigationService.openPages(HOME, isMedicare ? emailCheck(email) : CONTACT_DATA)}
          />
          <AppButton kind="outlined" title={texts.later} onPress={() => NavigationService.openPages(HOME)} />
          <AppText variant="note" centered>
            {texts.legal}
          </AppText>
        </>
      }
    >
      <View style={styles.question}>
        <Icon of={MailCheck} size={42} color={colors.core3Standard} />
        <AppText variant="title" centered>
          {texts.title}
        </AppText>
        <AppText variant="lead" centered>
          {texts.message.replace('[email]', email)}
        </AppText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ question: { alignItems: 'center', gap: 15, paddingTop: 120 } });
