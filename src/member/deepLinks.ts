import { parse } from 'expo-linking';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DeepLink } from '@/services/member/session';
import { login } from '@/session/login';

type Table = Readonly<Record<string, DeepLink>>;

/** What a campaign adds to its links. Nothing else of an address reaches the app. */
const isCampaignParameter = (name: string) => name.startsWith('utm_');

/** Where an address leads by the back end's table. Addresses that it doesn't know lead nowhere. */
export function findDeepLink(table: Table, url: string): DeepLink | undefined {
  const { scheme, hostname, path, queryParams } = parse(url);
  const isWebAddress = scheme === 'https' || scheme === 'http';
  const key = [isWebAddress ? null : hostname, path].filter(Boolean).join('/');
  const link = Object.hasOwn(table, key) ? table[key] : undefined;
  if (!link) return undefined;
  const campaign = Object.entries(queryParams ?? {}).filter(([name]) => isCampaignParameter(name));
  return { ...link, params: { reason: '', ...Object.fromEntries(campaign), ...link.params } };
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
