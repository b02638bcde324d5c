import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { CheckBox } from '@/components/form/CheckBox';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { useDeviceOptions } from './useDeviceOptions';

/** The user id, and what the device remembers for the next sign-in. Devices without a sensor remember nothing. */
export function DeviceOptions() {
  const texts = useTexts('login');
  const username = useSelector((root: object) => login.read(root).username);
  const flags = useSelector(settings.read);
  const { switchBiometrics, switchUserId, forgetMember } = useDeviceOptions();
  const keepsSignIn = flags.touchEnabled && flags.credentialStored;
  return (
    <View>
      <View style={styles.member}>
        {username ? (
          <AppText>
            {texts.userId} <AppText variant="bodyBold">{username}</AppText>
          </AppText>
        ) : null}
        {keepsSignIn || flags.saveUserIdStored ? (
          <AppButton kind="smallLink" title={texts.forgetDevice} onPress={forgetMember} />
        ) : null}
      </View>
      {flags.touchAvailable ? (
        <CheckBox isChecked={flags.saveUserIdEnabled} onChange={switchUserId}>
          {texts.rememberUserId}
        </CheckBox>
      ) : null}
      {flags.touchAvailable && !keepsSignIn ? (
        <CheckBox isChecked={flags.touchEnabled} onChange={switchBiometrics}>
          {flags.faceIdStatus ? texts.turnOnFaceId : texts.turnOnFingerprint}
        </CheckBox>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  member: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 15,
  },
});
