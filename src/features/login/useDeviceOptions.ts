import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import {
  type BiometricStatus,
  checkBiometricStatus,
  enableTouchID,
} from '@/native/signIn/biometricAuthentication';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import type { DeviceEvent } from './deviceEvents';
import { tellOfDevice, turnOffBiometrics, turnOffSavedUserId } from './deviceSwitches';
import { useDeviceQuestions } from './useDeviceQuestions';

/** Problems with the sensor. If it is only locked, the member's choice stays, because it will work again later. */
const OBSTACLES: Partial<Record<BiometricStatus, { event: DeviceEvent; problem: 'notSetUp' | 'locked' }>> = {
  'NOT ENROLLED': { event: 'notEnrolled', problem: 'notSetUp' },
  'NO PASSCODE': { event: 'promptWithoutPasscode', problem: 'notSetUp' },
  LOCKED: { event: 'promptLocked', problem: 'locked' },
};

/** The member's choices for the next sign-in. The device stores nothing until its terms have been accepted. */
export function useDeviceOptions() {
  const store = useStore<object>();
  const { error } = useTexts('login');
  const { explain } = useDeviceQuestions();

  const switchBiometrics = async (isOn: boolean) => {
    tellOfDevice(store, 'boxPressed');
    store.dispatch(settings.actions.changeTouchEnabled(isOn));
    if (!isOn) {
      await turnOffBiometrics(store);
      return tellOfDevice(store, 'turnedOff');
    }
    await enableTouchID();
    const obstacle = OBSTACLES[await checkBiometricStatus()];
    if (obstacle) {
      tellOfDevice(store, obstacle.event);
      explain(obstacle.problem, error);
    }
    if (obstacle?.problem === 'notSetUp') await turnOffBiometrics(store);
    else tellOfDevice(store, 'turnedOn');
  };

  const switchUserId = (isOn: boolean) => {
    tellOfDevice(store, 'userIdBoxPressed');
    store.dispatch(settings.actions.changeSaveUserIdEnabled(isOn));
  };

  const forgetMember = async () => {
    await turnOffBiometrics(store);
    await turnOffSavedUserId(store);
    tellOfDevice(store, 'turnedOff');
    tellOfDevice(store, 'userIdTurnedOff');
    // Ends any session that is still open at the provider.
    store.dispatch(login.actions.logoutRequest());
  };

  return { switchBiometrics, switchUserId, forgetMember };
}
