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

/** What keeps face or finger from being used. A locked sensor opens again, so the choice stays. */
const OBSTACLES: Partial<Record<BiometricStatus, { event: DeviceEvent; problem: 'notSetUp' | 'locked' }>> = {
  'NOT ENROLLED': { event: 'notEnrolled', problem: 'notSetUp' },
  'NO PASSCODE': { event: 'promptWithoutPasscode', problem: 'notSetUp' },
  LOCKED: { event: 'promptLocked', problem: 'locked' },
};

/** The member's choices for the next sign-in. The device keeps nothing before its terms are agreed to. */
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
    // Ends what may still be open at the provider.
    store.dispatch(login.actions.logoutRequest());
  };

  return { switchBiometrics, switchUserId, forgetMember };
}
