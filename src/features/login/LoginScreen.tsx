import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import ScanFace from 'lucide-react-native/icons/scan-face';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { BrandMark } from '@/components/page/BrandMark';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useLongWait } from '@/components/text/useLongWait';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { endAttempt } from './attempt';
import { DeviceOptions } from './DeviceOptions';
import { greetingAt } from './greeting';
import { LanguageLink, LanguageNotice } from './LanguageLink';
import { LoginErrorModal } from './LoginErrorModal';
import { OpeningPlan } from './OpeningPlan';
import { SoftUpdateBanner } from './SoftUpdateBanner';
import type { layouts } from './screens';
import { useAppUpgrade } from './useAppUpgrade';
import { useSignIn } from './useSignIn';
import { useVisit, type Visit } from './useVisit';

/** Selects only these settings, because the texts and others change while the page is open. */
function getDevice(root: object) {
  const { touchEnabled, credentialStored, faceIdStatus } = settings.read(root);
  return { touchEnabled, credentialStored, faceIdStatus };
}

export default function LoginScreen(visit: Visit) {
  const texts = useTexts('login');
  const { navigate } = useModule<typeof layouts.frog>();
  const [greeting] = useState(() => greetingAt(new Date()));
  const { touchEnabled, credentialStored, faceIdStatus } = useSelector(getDevice, shallowEqual);
  const isWide = useIsWide();
  const { way, signIn, isDismissed, error, closeError } = useSignIn(useAppUpgrade());
  const isKnown = useSelector((root: object) => Boolean(login.read(root).accessToken));
  useVisit(visit, () => signIn('biometrics'));
  const { cancel } = useTexts('general');
  const isLong = useLongWait(Boolean(way && !error));
  useHardwareBack(() => {
    endAttempt();
    return true;
  }, Boolean(way));

  const findAccess = () => {
    endAttempt();
    sendEvent('login scenario', 'forgot UserID', 'user forgot their UserID');
    navigate('forgotUserIDPassword');
  };
  if ((way === 'return' || (way && isKnown)) && !error) return <OpeningPlan />;
  return (
    <Screen headerless>
      <View style={styles.brand}>
        <BrandMark />
        <LanguageLink />
      </View>
      <LanguageNotice />
      <SoftUpdateBanner />
      <RecordingMark as="shown" style={styles.greeting}>
        <AppText variant="greeting">{texts[greeting]}</AppText>
        <AppText variant="lead">{texts.signInHint}</AppText>
      </RecordingMark>
      <View style={[styles.ways, isWide && styles.near]}>
        <DeviceOptions />
        <AppButton
          title={way === 'password' ? texts.signingIn : texts.signIn}
          busy={way === 'password'}
          onPress={() => signIn('password')}
        />
        {isDismissed ? (
          <AppText role="status" variant="small" centered>
            {texts.signInDismissed}
          </AppText>
        ) : null}
        {touchEnabled && credentialStored ? (
          <AppButton
            kind="outlined"
            icon={faceIdStatus ? ScanFace : Fingerprint}
            title={faceIdStatus ? texts.useFaceId : texts.useFingerprint}
            busy={way === 'biometrics'}
            onPress={() => signIn('biometrics')}
          />
        ) : null}
        {isLong ? <AppButton kind="link" title={cancel} onPress={endAttempt} /> : null}
        {/* The provider's page sends members here after too many wrong passwords. */}
        <AppButton kind="link" title={texts.forgotUserIdOrPassword} onPress={findAccess} />
      </View>
      <View>
        <View style={styles.line}>
          <LinkRow
            icon={UserRoundPlus}
            title={texts.createAccount}
            onPress={() => NavigationService.navigate('registration', { registrationFlow: true })}
          />
        </View>
        <View style={styles.line}>
          <LinkRow
            icon={LifeBuoy}
            title={texts.helpAndResources}
            onPress={() => NavigationService.navigate('resources')}
          />
        </View>
      </View>
      {error ? <LoginErrorModal error={error} onClose={closeError} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  brand: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 15,
    minHeight: touchSize,
    marginTop: 10,
  },
  greeting: { gap: 10, marginTop: 50 },
  ways: { gap: 15, marginVertical: 'auto' },
  // On large screens, there's no need to place this within reach of the thumb.
  near: { marginTop: 25 },
  line: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
});
