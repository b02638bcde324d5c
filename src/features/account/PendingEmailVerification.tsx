import MailCheck from 'lucide-react-native/icons/mail-check';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { dashboard } from '@/member/dashboard';
import { emailCheck } from '@/member/emailCheck';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

const HOME = { name: 'home' } as const;
const CONTACT_DATA = {
  name: 'myAccount',
  params: { screen: 'myAccountDetailPages', data: { key: 'contactInformation' } },
} as const;

/** Asks the member to verify an email address, now or later. In both cases, the way back leads to the home. */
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
          {fill(texts.message, { email })}
        </AppText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ question: { alignItems: 'center', gap: 15, paddingTop: 120 } });
