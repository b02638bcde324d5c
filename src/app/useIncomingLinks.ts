import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { findDeepLink } from '@/member/deepLinks';
import { login } from '@/session/login';
import { isPlanEntered, settings } from '@/session/settings';
import { ask } from '@/slices/flowMiddleware';

/** Whoever starts the app again after a fault doesn't mean the link that had opened it: its page may be the fault. */
const launched = new WeakSet<object>();

/** Notes where the links lead that open the app. One that comes before it can be noted is held until then. */
export function useIncomingLinks(isHeld: boolean) {
  const store = useStore();
  const dispatch = useDispatch();
  const table = useSelector((root: object) => settings.read(root).dlContentSuccess);
  const isSignedIn = useSelector((root: object) => login.read(root).userInterstitialSuccess !== null);
  const isInside = useSelector(isPlanEntered);
  const [url, setUrl] = useState<string | null>(null);
  const isAsking = useRef(false);

  const loadTable = useEffectEvent(async () => {
    if (table || isAsking.current) return;
    isAsking.current = true;
    await ask({ dispatch }, settings.actions.deepLinkContentRequest({ language: 'en' }));
    isAsking.current = false;
  });
  // Without it a link waits: the next link, the sign-in and an open plan show that answers come again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are reasons to try again
  useEffect(() => void loadTable(), [url, isSignedIn, isInside]);

  useEffect(() => {
    const listener = Linking.addEventListener('url', event => setUrl(event.url));
    if (!launched.has(store)) void Linking.getInitialURL().then(launch => setUrl(newer => newer ?? launch));
    launched.add(store);
    return () => listener.remove();
  }, [store]);

  useEffect(() => {
    if (!url || !table || isHeld) return;
    const link = findDeepLink(table, url);
    if (link) dispatch(login.actions.loginDeepLinkPage(link));
    setUrl(null);
  }, [url, table, isHeld, dispatch]);
}
