import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { OPENED_BY, pageAt } from '@/navigation/addresses';
import type { DeepLink } from '@/services/member/session';
import { login } from '@/session/login';
import { OWN_ADDRESS } from './deepLinkRules';

type Table = Readonly<Record<string, DeepLink>>;

/** The parameters that campaigns add to links. No others of the address reach the app. */
const isCampaignParameter = (name: string) => name.startsWith('utm_');

const pathIn = ({ protocol, host, pathname }: URL) => {
  const isWebAddress = /^https?:$/.test(protocol);
  return [...(isWebAddress ? [] : [host]), ...pathname.split('/')].filter(Boolean).join('/');
};

/** Where an address leads according to the back end's table. Unknown addresses lead nowhere. */
export function findDeepLink(table: Table, url: URL): DeepLink | undefined {
  const key = pathIn(url);
  const link = Object.hasOwn(table, key) ? table[key] : undefined;
  if (!link) return undefined;
  const campaign = [...url.searchParams].filter(([name]) => isCampaignParameter(name));
  return { ...link, params: { reason: '', ...Object.fromEntries(campaign), ...link.params } };
}

/** The app's own addresses always lead back to their page: the member has been there before. */
export function findLink(table: Table, url: URL): DeepLink | undefined {
  const page = pageAt(url);
  if (!page) {
    const link = findDeepLink(table, url);
    return link && { ...link, params: { ...link.params, [OPENED_BY]: `/${pathIn(url)}` } };
  }
  return { ...page, params: { ...page.params, reason: OWN_ADDRESS } };
}

/** The link that opened the app, until it is followed. */
const getPendingDeepLink = (root: object) => {
  const { deepLinkPage, isDeepLinkPending } = login.read(root);
  return isDeepLinkPending ? deepLinkPage : null;
};

/** Passes on each link once, as soon as it can be followed. */
export function useDeepLink(follow: (link: DeepLink) => void, isReady = true) {
  const dispatch = useDispatch();
  const link = useSelector(getPendingDeepLink);
  const open = useEffectEvent(follow);
  useEffect(() => {
    if (!link || !isReady) return;
    dispatch(login.actions.deepLinkFollowed());
    open(link);
  }, [link, isReady, dispatch]);
}
