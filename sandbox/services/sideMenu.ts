/*
 * Answers requests for the side menu on two platforms from one shared description of sections. The
 * menu is built anew for each request, because one of its links depends on the reader's language.
 * Each platform then gets its own extra entry at the top of the support section, and everything
 * else is the same for both.
 */
import { type SideMenuEntry, sideMenuOperations } from '../../src/services/member/sideMenu';
import { olderSessionOperations } from '../../src/services/older/session';
import type { HamburgerMenuTexts } from '../../src/texts/hamburgerMenu';
import { type Asking, answer } from '../answering';
import { languageOf } from '../members/openPlan';

/** The app only shows entries that have a name in these texts. */
type Entry = keyof HamburgerMenuTexts;

/**
 * Without a third argument, the entry's ID is also its screen: 'claims' opens 'claims', but
 * 'documents' opens 'documentsAndForms'. The type of `id` makes the compiler refuse an entry that
 * has no name in the texts. Entries written out as objects below don't pass through this check.
 */
const page = (id: Entry, icon: string, screen: string = id): SideMenuEntry => ({
  id,
  icon,
  screen,
  type: 'link',
});

const GLOSSARY = { en: 'https://example.com/glossary', es: 'https://example.com/es/glosario' };

const menuFor = (asking: Asking): SideMenuEntry[] => [
  {
    id: 'menu',
    name: 'Menu',
    subMenus: [
      page('idCard', 'IdCard'),
      page('claims', 'Claims'),
      page('benefits', 'Benefits'),
      page('deductibles', 'PlanSpending'),
      page('payments', 'Payments', 'Payments'),
      page('documents', 'Documents', 'documentsAndForms'),
      page('careTeam', 'CareTeam'),
      page('rewards', 'Rewards', 'rewardsCenter'),
    ],
  },
  { id: 'notifications', name: 'Notifications', screen: 'pushNotifications' },
  {
    id: 'support',
    name: 'Support',
    subMenus: [
      page('contactUs', 'Support', 'SupportScreen'),
      page('3rdPartyApps', 'ThirdPartyZerozuz', 'SupportScreen'),
      {
        id: 'glossary',
        icon: 'Glossary2',
        screen: GLOSSARY[languageOf(asking)],
        type: 'externalLink',
        disclaimer: true,
      },
    ],
  },
  {
    id: 'settings',
    name: 'Settings',
    subMenus: [
      page('account', 'MyAccount', 'myAccount'),
      { id: 'english' },
      { id: 'spanish' },
      { id: 'pushNotification', icon: 'NotificationsIcon' },
      { id: 'geoLocation', icon: 'MapPin' },
      { id: 'camera', icon: 'MyAccount' },
    ],
  },
  { id: 'logOut', name: 'Sign out' },
];

/**
 * The entry is fixed when the handler is registered, and `asking` comes with each request. The
 * section is found by its ID 'support', so with another ID there the extra entry would silently be
 * missing.
 */
const helpingWith = (entry: SideMenuEntry) => (asking: Asking) => ({
  data: menuFor(asking).map(section =>
    section.id === 'support' ? { ...section, subMenus: [entry, ...(section.subMenus ?? [])] } : section,
  ),
});

/** The newer platform has a tab for messages, the older one for the assistant. The menu has the other one. */
answer(sideMenuOperations, { getSideMenu: helpingWith(page('chat', 'headset', 'chatView')) });
answer(olderSessionOperations, {
  getSideMenu: helpingWith(page('messages', 'Messages', 'messageCenter')),
});
