import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { clearAdobeEdgeIdentities, sendScreenView } from '@/services/analytics';
import { login } from '@/session/login';
import { isPellar } from '@/themes/brand';
import { readDevice } from './deviceSwitches';

export interface Visit {
  /** Why a session ended. Nobody is then asked for face or finger at once. */
  origin?: 'logout' | 'loginExpired' | 'tokenExpired';
  /** Somebody comes back from creating an account or from recovery, and not to open the plan of another person. */
  routeReset?: boolean;
  /** Of an account that was just made or found again. */
  userId?: string;
}

/** Learns what the device keeps, and lets a member whose sign-in it keeps enter at once. */
export function useVisit({ origin, routeReset, userId }: Visit, enter: () => void) {
  const store = useStore<object>();
  const [hasBegun, keepBegun] = useKeptState('hasBegun', false);

  const begin = useEffectEvent(async (isHere: () => boolean) => {
    sendScreenView('login');
    if (!isPellar) clearAdobeEdgeIdentities();
    const isSignedIn = Boolean(login.read(store.getState()).accessToken);
    if (hasBegun && !isSignedIn) return;
    keepBegun(true);
    // Whoever turns back from what follows the sign-in does not want to be signed in.
    if (hasBegun) store.dispatch(login.actions.logoutRequest());

    const status = await readDevice(store).catch(() => undefined);
    if (!isHere()) return;
    if (userId) store.dispatch(login.actions.changeUserName(userId));
    else if (status === 'AUTHENTICATED' && !origin && !routeReset && !hasBegun) enter();
  });
  useEffect(() => {
    let isHere = true;
    void begin(() => isHere);
    return () => {
      isHere = false;
    };
  }, []);
}
