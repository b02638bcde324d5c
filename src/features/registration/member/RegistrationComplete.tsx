import IdCard from 'lucide-react-native/icons/id-card';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card, RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { StepBars } from '@/components/form/StepBars';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { StateMark } from '@/components/text/StateMark';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { sendEvent } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { toSignIn } from '../shared/leave';
import { useHelp } from '../shared/useHelp';
import type { Created, Role } from './steps';

/** Confirms the new account. The user id is the largest text, because the next page asks for it. */
export function RegistrationComplete({
  userId,
  registrationType,
  count,
}: Created & { registrationType: Role }) {
  const texts = useTexts('registration');
  const { createAccount } = useTexts('login');
  const finish = () => {
    if (registrationType === 'delegate')
      sendEvent(
        'Delegate Registration scenario',
        'delegate registration navigation',
        'user finished delegate registration revert to login',
      );
    toSignIn(userId);
  };
  useHardwareBack(() => {
    finish();
    return true;
  });
  return (
    <>
      <AppHeader text={createAccount} hideBack action={useHelp()} />
      <Screen bottom={<AppButton title={texts.toSignIn} onPress={finish} />}>
        <View style={styles.progress}>
          <StepBars step={count} count={count} />
          <StateMark is="good">{texts.verifySuccess}</StateMark>
        </View>
        <AppText variant="title">{texts.accountReady}</AppText>
        <AppText>{texts.accountFinish}</AppText>
        <Card>
          <AppText variant="note">{texts.yourUserId}</AppText>
          <AppText variant="amount" selectable>
            {userId}
          </AppText>
          <AppText variant="note">{texts.forgottenUserId}</AppText>
        </Card>
        {registrationType === 'member' ? <WaitingInside /> : null}
      </Screen>
    </>
  );
}

/** Plain text without links, because members must sign in first. */
function WaitingInside() {
  const texts = useTexts('registration');
  const waiting = [
    { icon: IdCard, title: texts.idCardWaits, note: texts.idCardWaitsNote },
    { icon: Stethoscope, title: texts.benefitsWait, note: texts.benefitsWaitNote },
    { icon: ReceiptText, title: texts.billsWait, note: texts.billsWaitNote },
  ];
  return (
    <>
      <SectionHeading title={texts.waitsInside} />
      <RowCard>
        {waiting.map(({ icon, title, note }) => (
          <View key={title} style={styles.row}>
            <Icon of={icon} size={20} color={colors.iconPrimary} />
            <View style={styles.words}>
              <AppText variant="bodyBold">{title}</AppText>
              <AppText variant="note">{note}</AppText>
            </View>
          </View>
        ))}
      </RowCard>
    </>
  );
}

const styles = StyleSheet.create({
  progress: { gap: 8 },
  row: { flexDirection: 'row', gap: 15, paddingVertical: 12 },
  words: { flex: 1 },
});
