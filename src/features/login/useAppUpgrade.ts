import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Linking } from 'react-native';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { SignInError } from '@/native/signIn/SignInError';
import { NavigationService } from '@/navigation/NavigationService';
import type { UpdateAnswer } from '@/services/member/session';
import { login } from '@/session/login';
import { updateCheck } from '@/session/updateCheck';
import { ask } from '@/slices/flowMiddleware';
import { useIsWorded } from './useIsWorded';

/** Checks whether this version still works, and shows the result again whenever the member returns to the app. */
export function useAppUpgrade() {
  const store = useStore<object>();
  const texts = useTexts('general');
  const openNotices = useRef(0);
  const lastAnswer = () => login.read(store.getState()).postUpdate;

  const notify = (title: string, message: string, react?: () => void) => {
    openNotices.current += 1;
    const onPress = () => {
      openNotices.current -= 1;
      react?.();
    };
    showAlert({ title, message, buttons: [{ title: texts.forceUpdateOK, onPress }], dismissable: false });
  };

  const tell = ({ forceUpdate, downtime, appStoreURL }: UpdateAnswer) => {
    if (openNotices.current) return;
    if (forceUpdate)
      notify(texts.forceUpdateHeader, texts.forceUpdateMsg, async () => {
        if (await openStore(appStoreURL)) await check();
      });
    // Members who are reading a public page aren't interrupted.
    if (downtime && NavigationService.getRouteName() === 'login')
      notify(texts.downtimeMsgHeader, texts.downtimeMsg);
  };

  const check = async () => {
    const outcome = await ask(store, login.actions.postUpdateRequest(updateCheck));
    const answer = lastAnswer();
    if (outcome.ended === 'succeeded' && answer) tell(answer);
  };

  /** Whether members can currently sign in. If not, shows the reason. */
  const isServing = async () => {
    if (!lastAnswer()) await check();
    const answer = lastAnswer();
    if (!answer) throw new SignInError('offline');
    tell(answer);
    return !answer.forceUpdate && !answer.downtime;
  };

  const checkNow = useEffectEvent(check);
  const tellAgain = useEffectEvent(() => {
    const answer = lastAnswer();
    if (answer) tell(answer);
  });
  const isWorded = useIsWorded();
  useEffect(() => {
    if (!isWorded) return;
    void checkNow();
    const listener = AppState.addEventListener('change', state => state === 'active' && tellAgain());
    return () => listener.remove();
  }, [isWorded]);
  return isServing;
}

async function openStore(address: string | undefined) {
  try {
    if (!address || !(await Linking.canOpenURL(address))) return false;
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
