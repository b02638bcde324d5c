import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Bubbles } from '@/components/buttons/Bubbles';
import { BrandMark } from '@/components/page/BrandMark';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useLongWait } from '@/components/text/useLongWait';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { endAttempt } from './attempt';

/** Between the password and the home. If that takes long, members can stop it before they leave the device. */
export function OpeningPlan() {
  const { openingPlan } = useTexts('login');
  const { cancel } = useTexts('general');
  const isLong = useLongWait();
  useHardwareBack(() => {
    endAttempt();
    return true;
  });
  return (
    <Screen
      headerless
      bottom={isLong ? <AppButton kind="link" title={cancel} onPress={endAttempt} /> : undefined}
    >
      <View role="status" style={styles.opening}>
        <BrandMark />
        <AppText variant="title" centered>
          {openingPlan}
        </AppText>
        <Bubbles label="" />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  opening: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
});
