import type { With } from './fill';

/** Who members can call, and where they can write. */
export interface Contacts {
  waysToConnect: string;
  phone: string;
  representative: string;
  callDayOfWeek: string;
  phoneNumber: string;
  /** The number that is dialled when `phoneNumber` is pressed. */
  contactNumber: string;
  tyyPhoneNumber: string;
  /** The number that is dialled when `tyyPhoneNumber` is pressed. */
  needHelp4: string;
  mailingAddress: string;
  mailingAddressDescription: string;
  companyName: string;
  poboxlabel: string;
  cityStateLabel: string;
  zipCodeLabel: string;
}

/** Some plans have texts of their own: "phone_M" is for Medicare, "phone_D" for dental-only plans. */
type ContactsOfPlans = { [Name in `${keyof Contacts}_${'M' | 'D'}`]?: string };

export interface ContactTexts extends Contacts, ContactsOfPlans {
  title: string;
  titleDescription: string;

  lookingForPlanTitle: string;
  lookingForPlanDescription: string;
  lookingForPlanPhoneNumber: string;
  lookingForPlanButtonOneLabel: string;
  lookingForPlanButtonOneLink: string;
  lookingForPlanButtonTwoLabel: string;
  lookingForPlanButtonTwoLink: string;

  assistantTitle: string;
  assistantNote: string;
  messageTitle: string;
  messageNote: string;

  noCallTitle: string;
  noCallMessage: string;

  mailAddress: string;
  mailDesc: string;
  pellarHelath: string;
  poBox: string;
  mailAddZip: string;
  online: string;
  secureQuestion: string;
  sendMessage: string;

  helpfulLinks: string;

  medicaidTitle: string;
  medicaidDescription: string;
  medicaidButton: string;
  medicaidLink: string;
  needHelpChatbot: string;
  chatBubbleDescription: With<'firstName'>;
  startChatbot: string;
  importTitle: string;
  importDescription: string;
  importButton: string;

  partnerAppsNote: string;
  partnerVisitsTitle: string;
  partnerVisitsNote: string;
  partnerVisitsButton: string;
  sharedDataTitle: string;
  sharedDataNote: string;
  sharedDataButton: string;
}
