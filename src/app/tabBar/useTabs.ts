import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import House from 'lucide-react-native/icons/house';
import MessageSquare from 'lucide-react-native/icons/message-square';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Search from 'lucide-react-native/icons/search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import { useSelector } from 'react-redux';
import { getNavigationItems, getTabItems, type ShownNavigationItem } from '@/member/links/navigationItems';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import type { NavigationItem } from '@/services/member/configuration';
import type { TabBarTexts } from '@/texts/tabBar';
import type { Drawing } from '@/themes/drawings';

export interface Tab {
  key: string;
  title: string;
  icon: Drawing;
  page: string;
  /** Opens as a first page, without a way back. */
  isRoot?: boolean;
  hasNews?: boolean;
  /** The older tab bar offers these destinations instead of opening a page. */
  destinations?: readonly NavigationItem[];
}

const TABS = {
  home: { page: 'home', icon: House, isRoot: true },
  findCare: { page: 'findCare', icon: Search, isRoot: true },
  messages: { page: 'messageCenter', icon: MessageSquare },
  support: { page: 'SupportScreen', icon: CircleQuestionMark },
  account: { page: 'myAccount', icon: UserRound },
} satisfies Partial<Record<keyof TabBarTexts, Pick<Tab, 'page' | 'icon' | 'isRoot'>>>;

const isTab = (key: string): key is keyof typeof TABS => Object.hasOwn(TABS, key);

const UNREAD = 'messagesUnread';

function tabsOf(items: readonly { key: string }[], texts: TabBarTexts): Tab[] {
  return items.flatMap(item => {
    const key = item.key === UNREAD ? 'messages' : item.key;
    return isTab(key) ? [{ key, title: texts[key], hasNews: item.key === UNREAD, ...TABS[key] }] : [];
  });
}

const OLDER_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  careTeam: UsersRound,
  chatView: MessageSquare,
  claims: ReceiptText,
  coverage: ShieldCheck,
  findCare: Search,
  myHealth: HeartPulse,
  SupportScreen: CircleQuestionMark,
};

/** The back end names the tabs, except for support, which the app has put in place of another one. */
const olderTabsOf = (items: readonly ShownNavigationItem[], { support }: TabBarTexts): Tab[] =>
  items.map(({ key, title = '', isHome, subNav }) =>
    isHome
      ? { key, title, ...TABS.home }
      : {
          key,
          title: key === TABS.support.page ? support : title,
          icon: OLDER_ICONS[key] ?? ClipboardList,
          page: key,
          destinations: subNav,
        },
  );

/** The tabs of the member's platform. */
export function useTabs(): Tab[] {
  const texts = useTexts('tabBar');
  const items = useSelector(getTabItems);
  const olderItems = useSelector(getNavigationItems);
  const isCaregiver = useSelector(getCaregiverStatus);
  if (!items.length) return olderTabsOf(olderItems, texts);
  // Messages are only between the plan and its member.
  return tabsOf(items, texts).filter(({ key }) => !(isCaregiver && key === 'messages'));
}

const belongsTo = (page: string) => (tab: Tab) =>
  tab.page === page || tab.destinations?.some(({ key }) => key === page);

/** The current tab: a page without a tab belongs to the one from which it was opened. */
export const shownTab = (tabs: readonly Tab[], pages: readonly string[]): Tab | undefined =>
  pages.map(page => tabs.find(belongsTo(page))).findLast(tab => tab !== undefined) ??
  tabs.find(({ page }) => page === 'home');
