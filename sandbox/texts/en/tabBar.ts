import type { TabBarTexts } from '../../../src/texts/tabBar';

export const tabBar: TabBarTexts = {
  home: 'Home',
  findCare: 'Find care',
  messages: 'Messages',
  support: 'Support',
  account: 'Account',
  unread: 'new messages',
};
