/** Past payments in the conversation. The rows are named as the assistant names their values. */
export interface ChatPaymentTexts {
  paymentHistoryTableHeader: string;
  pymtReceivedDt: string;
  confirmationNumber: string;
  paymentAmount: string;
  originalPaymentAmount: string;
  amountRefunded: string;
  paymentStatus: string;
}
