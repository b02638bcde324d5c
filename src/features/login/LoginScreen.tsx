import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { Icon } from '@/components/Icon';
import { Screen } from '@/components/Screen';
import { useTexts } from '@/session/texts';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';
import { greetingAt } from './greeting';
import { useAppUpgrade } from './useAppUpgrade';
import { useSignIn } from './useSignIn';

export default function LoginScreen() {
  const texts = useTexts('login');
  const [greeting] = useState(() => greetingAt(new Date()));
  const { isBusy, signIn } = useSignIn();
  useAppUpgrade();

  return (
    <Screen headerless>
      <View style={styles.brand}>
        <Icon of={brand.mark} size={30} color={colors.core3Standard} />
        <AppText variant="heading" role="none" color={colors.core3Dark}>
          {brand.name}
        </AppText>
      </View>
      <View style={styles.greeting}>
        <AppText variant="greeting">{texts[greeting]}</AppText>
        <AppText variant="lead">{texts.signInHint}</AppText>
      </View>
      <AppButton title={isBusy ? texts.signingIn : texts.signIn} busy={isBusy} onPress={signIn} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  brand: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 20 },
  greeting: { gap: 10, marginTop: 60, marginBottom: 150 },
});
