/** Past payments, bills and receipts. */
export interface PaymentRecordsTexts {
  pastPayment: string;
  payments: string;
  bills: string;
  bill: string;
  noBills: string;
  seeAllPayments: string;

  /** Limits the list to a period. */
  period: string;
  allDates: string;
  lastThreeMonths: string;
  thisYear: string;
  lastYear: string;
  nothingInPeriod: string;

  product: string;
  status: string;
  amount: string;
  paymentDate: string;
  paymentMethod: string;
  /** Replace these if the bank refused the payment. */
  triedOn: string;
  triedWith: string;
  /** The months that were paid in advance. */
  paidMonths: string;
  seeConfirmation: string;
  confirmationLabel: string;
  planStatus: string;
  invoiceDate: string;
  billingPeriod: string;

  /** Products and states, by the back end's codes. */
  health: string;
  dental: string;
  vision: string;
  pharmacy: string;
  paid: string;
  beingChecked: string;
  notPaid: string;
  returned: string;
  active: string;
  ended: string;

  /** A receipt by email or text message. */
  sendByEmail: string;
  sendByText: string;
  emailReceiptTitle: string;
  emailReceiptNote: string;
  emailAddress: string;
  textReceiptTitle: string;
  textReceiptNote: string;
  mobileNumber: string;
  sendReceipt: string;
  sendEmailLabel: string;
  sendTextLabel: string;
  cancelEmailLabel: string;
  cancelTextLabel: string;
  emailSentNotification: string;
  textSentNotification: string;
  /** However it was sent. */
  receiptSent: string;
  receiptNotSent: string;
  textNotSent: string;
  receiptNotKnown: string;
}
