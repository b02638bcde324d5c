import { linkOutActivity, omniChannel } from '@/member/omniChannel';
import { NavigationService } from '@/navigation/NavigationService';
import { getRoutes } from '@/navigation/routeTable';
import { urlConfig } from '@/services/urlConfig';
import type { ChatLink } from '../conversation/links';
import type { ChatStore } from '../conversation/request';

const accountPage = (key: string) => () =>
  NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data: { key, access: true } });

/** Pages that the assistant calls by its own names. */
const PAGES: Readonly<Record<string, () => void>> = {
  subClaims: () => NavigationService.navigate('claims', { screen: 'submitClaim' }),
  communicationPreference: accountPage('communicationPreference'),
  contactInformation: accountPage('contactInformation'),
  contactLanguage: accountPage('preferedLanguage'),
};

const isWebPage = (target: string) => /^https?:/i.test(target);

const targetOf = ({ nativeLink }: Pick<ChatLink, 'nativeLink'>) =>
  nativeLink.startsWith('/wps/') ? `${urlConfig.ChatbotWeb}${nativeLink}` : nativeLink;

const openWebPage = (link: ChatLink) =>
  NavigationService.navigate(link.isOlder ? 'MyView' : 'webView', { responseURL: targetOf(link) });

const isSet = (mark: string) => !['', 'false'].includes(mark);

/** Some links lead to pages with other terms, which the member must accept first. */
export const needsTerms = (link: ChatLink) =>
  isWebPage(targetOf(link)) &&
  (link.isOlder ? isSet(link.linkDisclaimer) : link.linkDisclaimer.toUpperCase() === 'TRUE');

/** `goToKey` opens pages by the keys of the member's menus, which some links use. */
export function openChatLink(link: ChatLink, goToKey: (key: string) => void) {
  const target = targetOf(link);
  if (isWebPage(target)) openWebPage(link);
  else if (link.isOlder && isSet(link.linkExternal)) return;
  else if (!link.isOlder && Object.hasOwn(PAGES, target)) PAGES[target]?.();
  else if (target in getRoutes().signedIn) NavigationService.open(target);
  else if (target) goToKey(target);
}

/** Members over 65 have their own programme, but no current route identifies them any more. */
export const omniKey = 'u65Rewards';

export function openWithTerms({ dispatch }: ChatStore, link: ChatLink) {
  dispatch(omniChannel.actions.actionUpdateActivityRequest(linkOutActivity(omniKey)));
  openWebPage(link);
}
