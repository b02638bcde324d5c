import type { With } from './fill';
/** The side menu. The keys for its sections and entries are their ids in the back end. */
export interface HamburgerMenuTexts {
  title: string;
  switchMember: string;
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
  /** The numbers to call: two lines for Medicare members, two for everybody else, and the hours. */
  needHelpMedicareNumber: string;
  needHelpMedicare2Number: string;
  needHelpDesc1: string;
  needHelpDesc2: string;
  needHelpDesc3: string;
  moreHelp: string;
  languageNotChanged: string;
}
