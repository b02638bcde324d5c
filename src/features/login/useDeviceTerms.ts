import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { checkSaveUserIdStatus, enableSaveUsrID } from '@/native/signIn/biometricAuthentication';
import { storeUserId } from '@/native/signIn/loginAuthentication';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { userIdIn } from '@/session/tokens';
import { tellOfDevice, turnOffBiometrics, turnOffSavedUserId } from './deviceSwitches';
import { loadSessionStart } from './loadSessionStart';
import { useDeviceQuestions } from './useDeviceQuestions';

const SCENARIO = 'touch tou scenario';

/** `stopped`: the answer has been stored, but the session didn't start. */
type Step = 'asked' | 'saving' | 'starting' | 'stopped';

/**
 * Stores the options that the member has ticked if they accept the terms, and nothing otherwise. In both cases, the
 * sign-in continues.
 */
export function useDeviceTerms() {
  const store = useStore<object>();
  const { error, signInFailedHeader } = useTexts('login');
  const { notSaved } = useTexts('tou');
  const { keepSignIn, explain } = useDeviceQuestions();
  const [step, setStep] = useState<Step>('asked');
  const readFlags = () => settings.read(store.getState());

  const start = async () => {
    setStep('starting');
    // If the code can't be loaded, the member can try again.
    await loadSessionStart().then(
      ({ startSession }) => startSession(store),
      () => {},
    );
    setStep('stopped');
  };

  const keepUserId = async (userId: string) => {
    if ((await checkSaveUserIdStatus()) === 'NO PASSCODE') {
      tellOfDevice(store, 'promptWithoutPasscode');
      await turnOffBiometrics(store);
      await turnOffSavedUserId(store);
      return explain('notSetUp', error);
    }
    await storeUserId(userId);
    await enableSaveUsrID();
    store.dispatch(settings.actions.changeSaveUserIdStored(true));
    tellOfDevice(store, 'userIdTurnedOn');
  };
  const accept = async () => {
    setStep('saving');
    const userId = userIdIn(login.read(store.getState()).accessToken);
    try {
      if (readFlags().saveUserIdEnabled) await keepUserId(userId);
      if (readFlags().touchEnabled) await keepSignIn(SCENARIO);
    } catch {
      showAlert({ title: signInFailedHeader, message: notSaved });
      return setStep('asked');
    }
    await start();
  };

  const decline = async () => {
    setStep('saving');
    const { touchEnabled, saveUserIdEnabled } = readFlags();
    const only = touchEnabled ? 'declined' : 'userIdDeclined';
    tellOfDevice(store, touchEnabled && saveUserIdEnabled ? 'allDeclined' : only, SCENARIO);
    if (touchEnabled) await turnOffBiometrics(store);
    if (saveUserIdEnabled) await turnOffSavedUserId(store);
    await start();
  };

  return { step, accept, decline, start };
}
