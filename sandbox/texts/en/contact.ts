/*
 * Gathers the English wording for getting in touch by phone, message or mail into one typed
 * object. Fixed sentences stand beside values taken from shared tables: phone numbers and hours,
 * the company name, the mail address and the entries of planPages. The template strings are put
 * together once, when the module loads, so they keep the values that the tables had at that
 * moment.
 */
import type { ContactTexts } from '../../../src/texts/contact';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';
import { addresses } from '../addresses';
import { planPages } from '../links';

/**
 * The parts of the address are used twice: one by one in poboxlabel, cityStateLabel and
 * zipCodeLabel, and with place and zip joined by a space in mailAddZip. Both forms follow a change
 * in addresses.
 */
const { documents } = addresses;
const { memberServices, medicare, advisors, tty } = phones;

/**
 * Keys ending in _M carry the Medicare wording, number and hours, and the plain ones those of
 * member services; _D exists for representative alone. A key in planPages would replace a
 * same-named one above the spread, and lose to one below it. [firstName] stands in an ordinary
 * string, so it stays literal until the code that shows the text replaces it.
 */
export const contact: ContactTexts = {
  title: 'Talk to a person',
  titleDescription: 'By phone, by message or by mail, whichever suits you.',

  lookingForPlanTitle: 'Looking for another plan?',
  lookingForPlanDescription: 'Compare plans here, or ask an advisor.',
  lookingForPlanPhoneNumber: advisors.number,
  lookingForPlanButtonOneLabel: 'See plans',
  lookingForPlanButtonTwoLabel: 'Find an agent',
  ...planPages,

  waysToConnect: 'Help with your plan',
  phone: 'Call member services',
  representative: 'For questions about your plan, a bill or a claim.',
  representative_M: 'For questions about your Medicare plan, a bill or a claim.',
  representative_D: 'For questions about your dental plan, a dentist or a bill.',
  callDayOfWeek: `We answer ${memberServices.hours.en}`,
  callDayOfWeek_M: `We answer ${medicare.hours.en}`,
  phoneNumber: memberServices.number,
  phoneNumber_M: medicare.number,
  contactNumber: memberServices.number,
  contactNumber_M: medicare.number,
  tyyPhoneNumber: `Hearing or speech (TTY): ${tty.number}`,
  needHelp4: tty.number,
  assistantTitle: 'Ask the assistant',
  assistantNote: 'Answers at once, day and night',
  messageTitle: 'Write us a message',
  messageNote: 'For questions that can wait',
  mailingAddress: 'Send us mail',
  mailingAddressDescription: 'For forms and other documents.',
  companyName: company,
  poboxlabel: documents.box,
  cityStateLabel: documents.place,
  zipCodeLabel: documents.zip,

  noCallTitle: 'Phone Service',
  noCallMessage: 'Sorry, unable to complete your call at this time',

  mailAddress: 'By mail',
  mailDesc: 'For forms and other documents. Put your member ID on each page.',
  pellarHelath: company,
  poBox: documents.box,
  mailAddZip: `${documents.place} ${documents.zip}`,
  online: 'Online',
  secureQuestion: 'Write to us here. Only you and your plan can read it.',
  sendMessage: 'Send a message',

  helpfulLinks: 'Helpful links',

  medicaidTitle: 'Help with your costs',
  medicaidDescription: 'With a low income you may have Medicaid too. It can pay what Medicare leaves to you.',
  medicaidButton: 'See who can have it',
  needHelpChatbot: 'A quick question?',
  chatBubbleDescription: 'Hi [firstName]! Ask me about your plan, your card or a bill.',
  startChatbot: 'Chat with the assistant',
  importTitle: 'Is everything working?',
  importDescription: 'If something in the app isn’t right, tell us, and we’ll look at it.',
  importButton: 'Report a problem',

  partnerAppsNote: 'Some work with your plan, and some read your data because you let them.',
  partnerVisitsTitle: 'Zerozuz',
  partnerVisitsNote: 'See a doctor by video. Opens the Zerozuz app, or shows where to get it.',
  partnerVisitsButton: 'Open Zerozuz',
  sharedDataTitle: 'Who reads your data',
  sharedDataNote: 'See which apps you have let read your health data, and stop any of them.',
  sharedDataButton: 'See these apps',
};
