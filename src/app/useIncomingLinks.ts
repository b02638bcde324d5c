import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { findDeepLink } from '@/member/deepLinks';
import { login } from '@/session/login';
import { settings } from '@/session/settings';

/** Notes where the links lead that open the app. One that comes before it can be noted is held until then. */
export function useIncomingLinks(isHeld: boolean) {
  const dispatch = useDispatch();
  const table = useSelector((root: object) => settings.read(root).dlContentSuccess);
  const [url, setUrl] = useState<string | null>(null);

  useEffect(() => {
    dispatch(settings.actions.deepLinkContentRequest({ language: 'en' }));
    const listener = Linking.addEventListener('url', event => setUrl(event.url));
    void Linking.getInitialURL().then(launch => setUrl(newer => newer ?? launch));
    return () => listener.remove();
  }, [dispatch]);

  useEffect(() => {
    if (!url || !table || isHeld) return;
    const link = findDeepLink(table, url);
    if (link) dispatch(login.actions.loginDeepLinkPage(link));
    setUrl(null);
  }, [url, table, isHeld, dispatch]);
}
