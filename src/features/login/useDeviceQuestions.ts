import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { setUpLock, type UnlockAnswer, unlockRefreshToken } from '@/native/signIn/lockedToken';
import { turnOnDeviceSignIn } from '@/session/deviceSignIn';
import { settings } from '@/session/settings';
import type { DeviceEvent } from './deviceEvents';
import { tellOfDevice, turnOffBiometrics, turnOffSavedUserId } from './deviceSwitches';
import type { Loss } from './losses';

type Problem = 'failed' | 'notSetUp' | 'locked';

const ANSWERS: Record<UnlockAnswer, { event: DeviceEvent; problem?: Problem }> = {
  AUTHENTICATED: { event: 'authenticated' },
  'AUTH FAILED': { event: 'failed', problem: 'failed' },
  DISABLED: { event: 'userCanceled' },
  'USER CANCEL': { event: 'userCanceled' },
  'SYSTEM CANCEL': { event: 'systemCanceled' },
  'NO PASSCODE': { event: 'promptWithoutPasscode', problem: 'notSetUp' },
  'NOT ENROLLED': { event: 'promptNotEnrolled', problem: 'notSetUp' },
  LOCKED: { event: 'promptLocked', problem: 'locked' },
  FORGOTTEN: { event: 'credentialsNotRetrieved' },
};

/** Messages and questions about signing in with the help of the device. */
export function useDeviceQuestions() {
  const store = useStore<object>();
  const texts = useTexts('login');
  const { ok } = useTexts('general');
  /**
   * Chooses the text for a face or a fingerprint. This is only known after the screen has opened, so it is read each
   * time.
   */
  const worded = (face: string, finger: string) =>
    settings.read(store.getState()).faceIdStatus ? face : finger;

  const explain = (problem: Problem, title = texts.oops) => {
    const messages: Record<Problem, string> = {
      failed: texts.biometricsFailed,
      notSetUp: worded(texts.setFaceId, texts.setTouchId),
      locked: worded(texts.faceIdError, texts.touchIdLocked),
    };
    showAlert({ title, message: messages[problem], dismissable: false });
  };

  /** Asks for the member's face or fingerprint. */
  const askWith = (ask: typeof unlockRefreshToken) => async (scenario?: string) => {
    tellOfDevice(store, 'prompted', scenario);
    const answer = await ask(texts.biometricsPrompt, texts.cancel);
    const { event, problem } = ANSWERS[answer];
    tellOfDevice(store, event, scenario);
    if (problem) explain(problem);
    return answer;
  };

  /** Says what signing in will remove from this device, and removes it if the member agrees. */
  const accepts = async (loss?: Loss) => {
    if (!loss) return true;
    const onlyUserId = loss === 'savedUserId';
    const messages: Record<Loss, string> = {
      biometrics: worded(texts.loginErrorAlert1, texts.loginErrorAlert2),
      everything: texts.loginErrorAlert3,
      savedUserId: texts.loginErrorAlert4,
    };
    const isAccepted = await new Promise<boolean>(resolve =>
      showAlert({
        title: texts.oops,
        message: messages[loss],
        buttons: [
          { title: texts.cancel, cancels: true, onPress: () => resolve(false) },
          { title: onlyUserId ? ok : texts.yes, onPress: () => resolve(true) },
        ],
        dismissable: false,
      }),
    );
    if (!isAccepted) return false;
    if (!onlyUserId) await turnOffBiometrics(store);
    await turnOffSavedUserId(store);
    return true;
  };

  const lock = askWith(setUpLock);
  /**
   * Stores the sign-in behind the member's face or fingerprint. If the member cancels, the sign-in continues without
   * it.
   */
  const keepSignIn = async (scenario?: string) =>
    (await lock(scenario)) === 'AUTHENTICATED' ? turnOnDeviceSignIn(store) : turnOffBiometrics(store);
  /** Reads the sign-in that the device has stored. */
  const unlock = askWith(unlockRefreshToken);

  return { explain, keepSignIn, unlock, accepts };
}
