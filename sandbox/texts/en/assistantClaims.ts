/*
 * Labels a claim's dates, services and amounts for the assistant, which receives them through the
 * spread in chatBot.
 */
import type { ChatClaimTexts } from '../../../src/texts/assistantClaims';

export const chatClaims: ChatClaimTexts = {
  label_claimServices: 'Services',
  label_billed: 'Billed',
  label_planPaid: 'Your plan paid',
  label_youMayOwe: 'You may owe',
  label_wholeClaim: 'See the whole claim',
  label_received: 'Received on',
  label_serviceDate: 'Date of care',
};
