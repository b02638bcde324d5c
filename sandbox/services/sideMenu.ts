import { type SideMenuEntry, sideMenuOperations } from '../../src/services/member/sideMenu';
import { olderSessionOperations } from '../../src/services/older/session';
import { type Asking, answer } from '../answering';
import { languageOf } from '../members/openPlan';
import { texts } from '../texts/texts';

const page = (id: string, icon: string, screen = id): SideMenuEntry => ({ id, icon, screen, type: 'link' });

const sideMenu = {
  data: [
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
  ],
};

const glossaryFor = (asking: Asking): SideMenuEntry => ({
  id: 'glossary',
  icon: 'Glossary2',
  screen: texts[languageOf(asking)].providerSearch.viewPlanGlossaryURL,
  type: 'externalLink',
  disclaimer: true,
});

const helpingWith = (entry: SideMenuEntry) => (asking: Asking) => ({
  data: sideMenu.data.map(section =>
    section.id === 'support'
      ? { ...section, subMenus: [entry, ...(section.subMenus ?? []), glossaryFor(asking)] }
      : section,
  ),
});

/** The newer platform has a tab for messages, the older one has one for the assistant. Each finds the other here. */
answer(sideMenuOperations, { getSideMenu: helpingWith(page('chat', 'headset', 'chatView')) });
answer(olderSessionOperations, {
  getSideMenu: helpingWith(page('messages', 'Messages', 'messageCenter')),
});
