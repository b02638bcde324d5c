/*
 * Opens a notification's link in the way that its type names, after reporting an event. A type
 * without an entry in WAYS does nothing.
 */
import { Linking } from 'react-native';
import { openWebPage } from '@/components/outside/openWebPage';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { NotificationRecord } from '@/services/member/notifications';

type Link = NonNullable<NotificationRecord['link']>;

const SAFE = /^(https?|tel|mailto):/i;
const EVENT = 'notification scenario';

const WAYS: Readonly<Record<string, (link: Link) => void>> = {
  webview: ({ name }) => {
    sendEvent(EVENT, 'open web link', `opening a web link: ${name}`);
    openWebPage(name);
  },
  native: ({ name, caseId }) => {
    sendEvent(EVENT, `open ${name}`, `opening: ${name}`);
    // An empty or absent caseId passes no parameters at all.
    NavigationService.open(name, caseId ? { caseId } : undefined);
  },
  href: ({ name }) => {
    sendEvent(EVENT, 'open a link', `opening: ${name}`);
    if (SAFE.test(name)) Linking.openURL(name).catch(() => {});
  },
};

/** Opens the page that a notification is about. */
export const openNotification = (link: Link) => WAYS[link.type]?.(link);
