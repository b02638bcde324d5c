import type { TabBarTexts } from '../../../src/texts/tabBar';

export const tabBar: TabBarTexts = {
  home: 'Home',
  findCare: 'Find care',
  messages: 'Messages',
  support: 'Support',
  account: 'Account',
  unread: 'new messages',
  discardTitle: 'Leave your message?',
  discardMessage: 'What you have written is not sent or saved yet.',
  discard: 'Leave it',
  keepWriting: 'Keep writing',
};
