/** The views of the payment center in the order of its picker, by the names that links and screens use. */
export const PAYMENT_VIEWS = [
  'paymentCenter',
  'schedulePayments',
  'paymentHistory',
  'paymentSettings',
  'help&Faqs',
] as const;

export type PaymentView = (typeof PAYMENT_VIEWS)[number];
