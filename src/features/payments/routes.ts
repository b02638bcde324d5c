import { withScreen } from '@/module/withScreen';

const payments = withScreen(
  () => import('./PaymentsContainer'),
  () => import('./center/PaymentCenter'),
);

/** Links and back ends use their own names for many of the payment pages. */
export const routes = {
  billPay: payments,
  Payments: payments,
  PaymentsDashboard: payments,
  PaymentsDashboard1: payments,
  PaymentBarcode: payments,
  paymentScreen: payments,
  PaymentContent: payments,
  PaymentDetails: payments,
  PaymentsCustomize: payments,
  PaymentsCustomize1: payments,
  PaymentsConfirm: payments,
  PaymentsReview: payments,
  AutoPayCX: payments,
  AutoPayCX1: payments,
  PaymentsQuickPay: payments,
  PaymentsQuickPayConfirm: payments,
  PayInAdvance: payments,
  PayInAdvanceReview: payments,
  PayInAdvanceConfirmation: payments,
  PaymentsSettingsCX: payments,
  InvoiceHistoryCX: payments,
  OtherWaystoPay: payments,
  AddPaymentMethod: payments,
  SchedulePayments: payments,
  PdfViewPage: payments,
  PaymentsMultiContract: payments,
  EditPaymentMethod: payments,
  MakeaPayment: payments,
};
