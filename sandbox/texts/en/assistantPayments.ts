/*
 * Labels the columns of the assistant's payment history, with the amount first paid kept apart
 * from the amount refunded.
 */
import type { ChatPaymentTexts } from '../../../src/texts/assistantPayments';

export const chatPayments: ChatPaymentTexts = {
  paymentHistoryTableHeader: 'Your past payments',
  pymtReceivedDt: 'Received on',
  confirmationNumber: 'Confirmation number',
  paymentAmount: 'Amount',
  originalPaymentAmount: 'Amount paid at first',
  amountRefunded: 'Refunded',
  paymentStatus: 'Status',
};
