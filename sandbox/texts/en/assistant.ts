/*
 * Gathers the virtual assistant's English wording into one flat object. Six topic objects, for
 * forms, card, claims, payments, physicians and statements, are spread in first, and the general
 * chat strings follow. Readers of chatBot therefore see no topic boundaries.
 */
import type { ChatBotTexts } from '../../../src/texts/assistant';
import { phones } from '../../../src/texts/phones';
import { chatCard } from './assistantCard';
import { chatClaims } from './assistantClaims';
import { chatForms } from './assistantForms';
import { chatPayments } from './assistantPayments';
import { chatPhysicians } from './assistantPhysicians';
import { chatStatements } from './assistantStatements';

/**
 * On a key that occurs twice, the later one wins: a string written here beats a topic's, and a
 * later spread beats an earlier one. The emergency number is put into chatError once, when the
 * module loads.
 */
export const chatBot: ChatBotTexts = {
  ...chatForms,
  ...chatCard,
  ...chatClaims,
  ...chatPayments,
  ...chatPhysicians,
  ...chatStatements,
  typing: 'The assistant is writing',
  placeHolder: 'Ask a question',
  disableInputBarMessage: 'Submit or cancel above first',
  send: 'Send',
  you: 'You',
  chatBubble: 'Virtual assistant',
  chatError: `We couldn’t get an answer. Please ask again: you won’t be charged twice. In an emergency, call ${phones.emergency.number}.`,
  noRight: 'You can’t do this for the person you act for. They can give you access under “Care team”.',
  askAgain: 'Ask again',
  loadEarlier: 'Show earlier messages',
  openPage: 'Open the page',
  greeting: 'Hello, what can I do for you? Ask me about your claims, your payments or your ID card.',
  cannotShow: 'The app can’t show this here yet.',
  downloadConversation: 'Download conversation',
  label_loadMore: 'Show more',
  beforeYouGo: 'Before you go',
  downloadRecords: 'Would you like to download this conversation for your records?',
  leaving: 'Closing this conversation',
  no: 'No',
  yes: 'Yes',
  feedbackDesc: 'Did I help you today?',
  positive: 'Yes, this helped',
  nagative: 'No, this didn’t help',
};
