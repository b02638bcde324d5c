import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { findLink } from '@/member/links/deepLinks';
import { listenForLinks } from '@/native/signIn/openedWith';
import { login } from '@/session/login';
import { isPlanEntered, settings } from '@/session/settings';
import { ask } from '@/slices/flowMiddleware';

const heard = new WeakMap<object, ReturnType<typeof listenForLinks>>();

/** One per run of the app: after a crash and restart, the link that opened the app doesn't count again. */
function linksOf(store: object) {
  const links = heard.get(store) ?? listenForLinks();
  heard.set(store, links);
  return links;
}

/** Stores where the links lead that open the app. While `isHeld`, they wait. */
export function useIncomingLinks(isHeld: boolean) {
  const links = linksOf(useStore());
  const dispatch = useDispatch();
  const table = useSelector((root: object) => settings.read(root).dlContentSuccess);
  const isSignedIn = useSelector((root: object) => login.read(root).userInterstitialSuccess !== null);
  const isInside = useSelector(isPlanEntered);
  const url = useSyncExternalStore(links.subscribe, links.read);
  const isAsking = useRef(false);

  const loadTable = useEffectEvent(async () => {
    if (table || isAsking.current) return;
    isAsking.current = true;
    await ask({ dispatch }, settings.actions.deepLinkContentRequest({ language: 'en' }));
    isAsking.current = false;
  });
  // If the table can't be loaded, a link waits. These changes are signs that it may work now.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are reasons to try again
  useEffect(() => void loadTable(), [url, isSignedIn, isInside]);

  useEffect(() => {
    if (!url || !table || isHeld) return;
    const link = findLink(table, url);
    if (link) dispatch(login.actions.loginDeepLinkPage(link));
    links.followed();
  }, [url, table, isHeld, dispatch, links]);
}
