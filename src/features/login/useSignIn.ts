import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { showAlert } from '@/components/showAlert';
import type { Outcome } from '@/framework/slices/flowMiddleware';
import { authorise, prepareSignIn, SignInError } from '@/native/identityProvider';
import { NavigationService } from '@/navigation/NavigationService';
import { urlConfig } from '@/services/urlConfig';
import { getNavigationRoute } from '@/session/contracts';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { useTexts } from '@/session/texts';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';

/** The road from the press on "Sign in" to the first page behind it. */
export function useSignIn() {
  const [isBusy, setBusy] = useState(false);
  const dispatch = useDispatch();
  const store = useStore<object>();
  const texts = useTexts('login');

  useEffect(() => prepareSignIn(urlConfig.config), []);

  const ask = async (action: { type: string }) => (await dispatch(action)) as unknown as Outcome;

  const enter = async () => {
    await storeAccessAndRefreshToken(await authorise(urlConfig.config), dispatch, store.getState());
    const interstitial = await ask(login.actions.requestUserInterstitial());
    if (interstitial.ended !== 'succeeded') throw new SignInError('offline');
    const road = getNavigationRoute(store.getState());
    console.log(road);
    await ask(settings.actions.initSession());
    NavigationService.replace('home');
  };

  const signIn = async () => {
    setBusy(true);
    try {
      await enter();
    } catch (error) {
      const reason = error instanceof SignInError ? error.reason : 'refused';
      if (reason !== 'closed') showAlert({ title: texts.signInFailedHeader, message: texts.signInFailedMessage });
    }
    setBusy(false);
  };
  return { isBusy, signIn };
}
