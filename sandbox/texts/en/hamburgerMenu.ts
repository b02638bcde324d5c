import type { HamburgerMenuTexts } from '../../../src/texts/hamburgerMenu';
import { phones } from '../../../src/texts/phones';

export const hamburgerMenu: HamburgerMenuTexts = {
  title: 'Menu',
  switchMember: 'Change plan or person',
  version: 'Version [version]',

  menu: 'Most used',
  notifications: 'Notifications',
  support: 'Support',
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
  account: 'My account',
  contactUs: 'Contact us',
  chat: 'Virtual assistant',
  messages: 'Messages',
  glossary: 'Insurance words explained',
  '3rdPartyApps': 'Apps of other companies',
  pushNotification: 'Notification settings',
  geoLocation: 'Location settings',
  camera: 'Camera settings',

  enableFaceId: 'Sign in with Face ID',
  enableTouchId: 'Sign in with your fingerprint',
  faceIdEnable: 'From now on you can sign in with Face ID. So can anybody else whose face this device knows.',
  touchIdEnable:
    'From now on you can sign in with your fingerprint. So can anybody else whose fingerprint this device knows.',
  fromNextSignIn:
    'Your next sign-in still takes your password. After that your face or finger is enough, and so is that of anybody else whom this device knows.',
  turnOffFaceId: 'Are you sure you want to turn off Face ID?',
  turnOffTouchId: 'Are you sure you want to turn off fingerprint authentication?',

  needHelp: 'We’re here for you',
  needHelpMedicareNumber: `Your Medicare plan: ${phones.medicare.number}`,
  needHelpMedicare2Number: `Hearing or speech (TTY): ${phones.tty.number}`,
  needHelpDesc1: `Your plan: ${phones.memberServices.number}`,
  needHelpDesc2: `Nurse line, ${phones.nurseLine.hours.en}: ${phones.nurseLine.number}`,
  needHelpDesc3: `Your plan answers ${phones.memberServices.hours.en}`,
  moreHelp: 'More ways to get help',
  languageNotChanged: 'We could not change the language. Please try again in a moment.',
};
