import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { OPENED_BY, pageAt } from '@/navigation/addresses';
import type { DeepLink } from '@/services/member/session';
import { login } from '@/session/login';
import { OWN_ADDRESS } from './deepLinkRules';

type Table = Readonly<Record<string, DeepLink>>;

/** What a campaign adds to its links. Nothing else of an address reaches the app. */
const isCampaignParameter = (name: string) => name.startsWith('utm_');

const pathIn = ({ protocol, host, pathname }: URL) => {
  const isWebAddress = /^https?:$/.test(protocol);
  return [...(isWebAddress ? [] : [host]), ...pathname.split('/')].filter(Boolean).join('/');
};

/** Where an address leads by the back end's table. Addresses that it doesn't know lead nowhere. */
export function findDeepLink(table: Table, url: URL): DeepLink | undefined {
  const key = pathIn(url);
  const link = Object.hasOwn(table, key) ? table[key] : undefined;
  if (!link) return undefined;
  const campaign = [...url.searchParams].filter(([name]) => isCampaignParameter(name));
  return { ...link, params: { reason: '', ...Object.fromEntries(campaign), ...link.params } };
}

/** An address of the app's own leads back to the page that it names, whoever the member is: they have been there. */
export function findLink(table: Table, url: URL): DeepLink | undefined {
  const page = pageAt(url);
  if (!page) {
    const link = findDeepLink(table, url);
    return link && { ...link, params: { ...link.params, [OPENED_BY]: `/${pathIn(url)}` } };
  }
  return { ...page, params: { ...page.params, reason: OWN_ADDRESS } };
}

/** The link that the member has come by, until somebody follows it. */
const getPendingDeepLink = (root: object) => {
  const { deepLinkPage, isDeepLinkPending } = login.read(root);
  return isDeepLinkPending ? deepLinkPage : null;
};

/** Hands each link over once: as soon as it can be followed. */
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
