import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/showAlert';
import type { Outcome } from '@/framework/slices/flowMiddleware';
import { authorise, prepareSignIn, SignInError } from '@/native/identityProvider';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { useTexts } from '@/session/texts';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { startSession } from './startSession';

/** The road from the press on "Sign in" to the first page behind it. */
export function useSignIn() {
  const [isBusy, setBusy] = useState(false);
  const store = useStore<object>();
  const texts = useTexts('login');
  useEffect(() => prepareSignIn(urlConfig.config), []);

  const enter = async () => {
    await storeAccessAndRefreshToken(await authorise(urlConfig.config), store.dispatch, store.getState());
    const interstitial = (await store.dispatch(
      login.actions.requestUserInterstitial(),
    )) as unknown as Outcome;
    if (interstitial.ended !== 'succeeded') throw new SignInError('refused');
    await startSession(store);
  };

  const explain = (error: unknown) => {
    const reason = error instanceof SignInError ? error.reason : 'refused';
    if (reason === 'offline')
      showAlert({
        title: texts.NoOrLowNetworkHeader,
        message: texts.NoOrLowNetworkMessage,
        buttons: [{ title: texts.NoOrLowNetworkOK || 'OK' }],
      });
    if (reason === 'refused')
      showAlert({ title: texts.signInFailedHeader, message: texts.signInFailedMessage });
  };

  const signIn = async () => {
    setBusy(true);
    await enter().catch(explain);
    setBusy(false);
  };
  return { isBusy, signIn };
}
