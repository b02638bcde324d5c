import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { createSelector } from 'reselect';
import { readDate } from '@/format/readDate';
import { deviceRecord } from '@/native/device/device';
import type { MemberConfiguration, NavigationItem } from '@/services/member/configuration';
import type { Alert } from '@/services/member/dashboard';
import { dashboard } from '../dashboard';
import { getGuardianStatus } from '../plan/memberFlags';
import { getDashboardConfig } from '../plan/memberInfo';
import { isSeen, NEWS_DAYS } from '../seenNews';

export interface ShownNavigationItem extends NavigationItem {
  isHome?: boolean;
}

export const isNews = ({ id, lastModified }: Alert) =>
  !(deviceRecord.os === 'ios' && id.startsWith('android-')) &&
  differenceInCalendarDays(new Date(), readDate(lastModified ?? '') ?? 0) <= NEWS_DAYS;

/** How many of the plan's news items haven't been seen on this device. */
export const countNews = (root: object) =>
  (dashboard.read(root).dashboardContentSuccess?.data?.alerts ?? []).filter(
    alert => isNews(alert) && !isSeen(root, alert),
  ).length;

function hasUnread(root: object) {
  const { messageCenterNotificationSuccess: messages } = dashboard.read(root);
  return Boolean((messages !== 'Error' && messages?.data?.hasUnreadMessages) || countNews(root));
}

/** The tabs of the digital platform. The messages tab has another key while there are unread messages. */
export const getTabItems = createSelector(
  [(root: object) => getDashboardConfig(root)?.data?.tabItems, hasUnread],
  (items = [], unread) =>
    items.map(({ key }) => ({ key: unread && key === 'messages' ? 'messagesUnread' : key })),
);

const DATA_SHARING: NavigationItem = {
  key: 'ThirdParty',
  title: 'Third-Party Data Sharing',
  link: '',
  subNav: [],
};

const myZerozuz = (subNav: NavigationItem[]): NavigationItem => ({
  key: 'myZerozuz',
  title: 'My Zerozuz',
  link: '',
  subNav,
});

const MY_ZEROZUZ = myZerozuz([
  myZerozuz([
    { key: 'virtualZerozuz', title: 'Zerozuz Virtual Care', type: 'zerozuz', link: '', disclaimer: false },
  ]),
]);

const FIRST_ZEROZUZ_YEAR = 2025;

function hasZerozuz({ flags, data }: MemberConfiguration): boolean {
  if (!flags?.isActive || !flags.isZerozuzPCP) return false;
  const year = readDate(data.memberView?.contract?.effectiveDate ?? '')?.getFullYear() ?? 0;
  return Boolean(flags.isMyVaskaConnectedCare || (flags.isMyVaska && year >= FIRST_ZEROZUZ_YEAR));
}

/** The older tab bar has the home in the middle. */
function aroundHome([home, ...others]: readonly NavigationItem[]): ShownNavigationItem[] {
  if (!home) return [];
  const middle = Math.round((others.length - 1) / 2);
  return [...others.slice(0, middle), { ...home, isHome: true }, ...others.slice(middle)];
}

/** The quick links of the home, or the tabs of the older platform. */
export const getNavigationItems = createSelector(
  [getDashboardConfig, getGuardianStatus],
  (config, representsSomebody): readonly ShownNavigationItem[] => {
    if (!config?.data) return [];
    const { navigation = [], tabItems } = config.data;
    if (!tabItems?.length) return aroundHome(navigation);
    const items = representsSomebody ? [DATA_SHARING] : navigation;
    return hasZerozuz(config) ? [MY_ZEROZUZ, ...items] : items;
  },
);

/** The home's index in the older tab bar; undefined on the digital platform. */
export function getHomeIndex(root: object): number | undefined {
  const index = getNavigationItems(root).findIndex(({ isHome }) => isHome);
  return index < 0 ? undefined : index;
}
