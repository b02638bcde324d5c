/*
 * Draws a switch whose position comes from the stored settings, not from the tap, so it shows what
 * is stored even after a cancelled or failed attempt. Switching on runs through a chain of checks
 * that each may end it early with an alert or silently; switching off first asks for confirmation.
 * A rejection anywhere in the chain for switching on leads to the `biometricsFailed` alert.
 */
import { useSelector, useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { type BiometricStatus, checkBiometricStatus } from '@/native/signIn/biometricAuthentication';
import { setUpLock } from '@/native/signIn/lockedToken';
import { keepNextSignIn, turnOffDeviceSignIn, turnOnDeviceSignIn } from '@/session/deviceSignIn';
import { settings } from '@/session/settings';
import { hasJustSignedIn } from '@/session/tokens';
import { showAlert } from '../feedback/showAlert';
import { SwitchRow } from '../form/SwitchRow';
import { countDeviceEvent } from './events';

/**
 * Statuses with which switching on may go ahead. `DISABLED` is among them, as this switch is what
 * enables it.
 */
const READY: readonly BiometricStatus[] = ['AUTHENTICATED', 'ENABLED', 'DISABLED'];

/** Lets signed-in members switch on sign-in by face or finger. Only drawn on devices with a sensor. */
export function BiometricSwitch() {
  const store = useStore<object>();
  const texts = useTexts('hamburgerMenu');
  const login = useTexts('login');
  const general = useTexts('general');
  const { success } = useTexts('serviceMsgs');
  const hasFaceId = useSelector((root: object) => settings.read(root).faceIdStatus);
  const hasSensor = useSelector((root: object) => settings.read(root).touchAvailable);
  const isOn = useSelector((root: object) => settings.read(root).touchEnabled);
  if (!hasFaceId && !hasSensor) return null;

  const title = hasFaceId ? texts.enableFaceId : texts.enableTouchId;
  const complain = (message: string) => showAlert({ title: login.error, message, dismissable: false });

  const turnOff = async () => {
    await turnOffDeviceSignIn(store);
    countDeviceEvent('turnedOff', hasFaceId);
  };
  const askToTurnOff = () =>
    showAlert({
      title,
      message: hasFaceId ? texts.turnOffFaceId : texts.turnOffTouchId,
      buttons: [
        { title: general.cancel, cancels: true },
        { title: login.yes, onPress: () => void turnOff() },
      ],
      dismissable: false,
    });
  const turnOn = async () => {
    const status = await checkBiometricStatus();
    countDeviceEvent(status, hasFaceId);
    // `LOCKED` isn't in `READY` either, so it has to be handled first to get its own message
    // instead of the one about setting up the sensor.
    if (status === 'LOCKED') return complain(hasFaceId ? login.faceIdError : login.touchIdLocked);
    if (!READY.includes(status)) return complain(hasFaceId ? login.setFaceId : login.setTouchId);
    // Without a recent sign-in, the lock isn't set up now: the request is passed to
    // `keepNextSignIn`, and `turnedOn` isn't counted.
    if (!hasJustSignedIn()) {
      await keepNextSignIn(store);
      return showAlert({ title: success, message: texts.fromNextSignIn });
    }
    // The lock must be set up before sign-in is turned on. Any other result, such as a cancelled
    // prompt, ends here without a message.
    if ((await setUpLock(title, general.cancel)) !== 'AUTHENTICATED') return;
    await turnOnDeviceSignIn(store);
    countDeviceEvent('turnedOn', hasFaceId);
    showAlert({ title: success, message: hasFaceId ? texts.faceIdEnable : texts.touchIdEnable });
  };
  return (
    <SwitchRow
      title={title}
      isOn={isOn}
      onChange={isWanted =>
        isWanted ? turnOn().catch(() => complain(login.biometricsFailed)) : askToTurnOff()
      }
    />
  );
}
