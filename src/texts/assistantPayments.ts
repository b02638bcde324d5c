/** Past payments in the conversation. The rows have the assistant's names for their values. */
export interface ChatPaymentTexts {
  paymentHistoryTableHeader: string;
  pymtReceivedDt: string;
  confirmationNumber: string;
  paymentAmount: string;
  originalPaymentAmount: string;
  amountRefunded: string;
  paymentStatus: string;
}
