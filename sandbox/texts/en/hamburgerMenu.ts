import type { HamburgerMenuTexts } from '../../../src/texts/hamburgerMenu';

export const hamburgerMenu: HamburgerMenuTexts = {
  title: 'Menu',
  switchMember: 'Change plan or person',
  version: 'Version [version]',

  menu: 'Most used',
  notifications: 'Notifications',
  support: 'Help',
  settings: 'Settings',
  logOut: 'Sign out',

  idCard: 'ID card',
  claims: 'Claims',
  benefits: 'Benefits',
  deductibles: 'Plan spending',
  payments: 'Payments',
  documents: 'Documents and forms',
  careTeam: 'Care team',
  rewards: 'Rewards',
  contactUs: 'Contact us',
  chat: 'Chat with us',
  glossary: 'Insurance words explained',
  '3rdPartyApps': 'Apps that use your data',
  pushNotification: 'Notification settings',
  geoLocation: 'Location settings',
  camera: 'Camera settings',

  enableFaceId: 'Sign in with Face ID',
  enableTouchId: 'Sign in with your fingerprint',
  faceIdEnable: 'From now on you can sign in with Face ID.',
  touchIdEnable: 'From now on you can sign in with your fingerprint.',
  turnOffFaceId: 'Are you sure you want to turn off Face ID?',
  turnOffTouchId: 'Are you sure you want to turn off fingerprint authentication?',

  needHelp: 'We’re here for you',
  needHelpMedicareNumber: 'Medicare plans: 1-800-555-0130',
  needHelpMedicare2Number: 'Hearing or speech (TTY): 711-555-0111',
  needHelpDesc1: 'Your plan: 1-800-555-0100',
  needHelpDesc2: 'Nurse line, day and night: 1-800-555-0140',
  needHelpDesc3: 'Your plan answers every day from 8 a.m. to 8 p.m.',
  languageNotChanged: 'We could not change the language. Please try again in a moment.',
};
