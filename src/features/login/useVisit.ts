import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { clearAdobeEdgeIdentities, sendScreenView } from '@/services/analytics';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { readDevice } from './deviceSwitches';
import { useIsWorded } from './useIsWorded';

export interface Visit {
  /** The reason why a session ended. In this case, biometric sign-in doesn't start automatically. */
  origin?: 'logout' | 'loginExpired' | 'tokenExpired';
  /** The member returns from registration or recovery, and isn't trying to open another person's plan. */
  routeReset?: boolean;
  /** The user id of an account that has just been created or recovered. */
  userId?: string;
}

/** Checks what the device has stored, and signs the member in immediately if possible. */
export function useVisit({ origin, routeReset, userId }: Visit, enter: () => void) {
  const store = useStore<object>();
  const [hasBegun, keepBegun] = useKeptState('hasBegun', false);
  const [isReady, setReady] = useState(false);

  const begin = useEffectEvent(async (isHere: () => boolean) => {
    sendScreenView('login');
    if (!isPellar) clearAdobeEdgeIdentities();
    const isSignedIn = Boolean(login.read(store.getState()).accessToken);
    if (hasBegun && !isSignedIn) return;
    keepBegun(true);
    // Members who go back after signing in want to be signed out.
    if (hasBegun) store.dispatch(login.actions.logoutRequest());

    const status = await readDevice(store).catch(() => undefined);
    if (!isHere()) return;
    if (userId) store.dispatch(login.actions.changeUserName(userId));
    else if (status === 'AUTHENTICATED' && !origin && !routeReset && !hasBegun) setReady(true);
  });
  useEffect(() => {
    let isHere = true;
    void begin(() => isHere);
    return () => {
      isHere = false;
    };
  }, []);
  // Only the phone's question waits for its words. By then, the member may have gone on without it.
  const isWorded = useIsWorded();
  const { isFocused } = useNavigation();
  const ask = useEffectEvent(() => {
    if (isFocused() && settings.read(store.getState()).credentialStored) enter();
  });
  useEffect(() => {
    if (isReady && isWorded) ask();
  }, [isReady, isWorded]);
}
