import type { With } from './fill';
/** The side menu. The names of its sections and entries stand under their ids, which the back end knows. */
export interface HamburgerMenuTexts {
  title: string;
  switchMember: string;
  /** With the app's version in place of "[version]". */
  version: With<'version'>;

  menu: string;
  notifications: string;
  support: string;
  settings: string;
  logOut: string;

  idCard: string;
  claims: string;
  benefits: string;
  deductibles: string;
  payments: string;
  documents: string;
  careTeam: string;
  rewards: string;
  account: string;
  contactUs: string;
  chat: string;
  messages: string;
  glossary: string;
  '3rdPartyApps': string;
  pushNotification: string;
  geoLocation: string;
  camera: string;

  enableFaceId: string;
  enableTouchId: string;
  faceIdEnable: string;
  touchIdEnable: string;
  fromNextSignIn: string;
  turnOffFaceId: string;
  turnOffTouchId: string;

  needHelp: string;
  /** Lines with the numbers to call: two for Medicare members, two for all others, and when somebody answers. */
  needHelpMedicareNumber: string;
  needHelpMedicare2Number: string;
  needHelpDesc1: string;
  needHelpDesc2: string;
  needHelpDesc3: string;
  moreHelp: string;
  languageNotChanged: string;
}
