import type { Layouts } from '@/module/FeatureModule';

const paymentCenter = () => import('./center/PaymentCenter');

/** The steps from an amount to its receipt, which both generations share. */
const steps = {
  makeaPayment: () => import('./paying/MakeaPayment'),
  addPayment: () => import('./methods/AddPayment'),
  reviewPayment: () => import('./paying/ReviewPayment'),
  setupAutopay: () => import('./autopay/SetupAutopay'),
  addPaymentConfirmation: () => import('./methods/AddPaymentConfirmation'),
  pdfViewPage: () => import('./history/BillPage'),
  paymentConfirmation: () => import('./paying/PaymentConfirmation'),
  sendPaymentConfirmation: () => import('./receipt/SendPaymentConfirmation'),
  Disclaimer: () => import('./help/Disclaimer'),
};

export const layouts = {
  legacy: {
    Payments: () => import('./older/Payments'),
    PaymentsConfirm: steps.paymentConfirmation,
    PaymentsReview: steps.reviewPayment,
    PaymentBarcode: () => import('./older/PaymentBarcode'),
    PaymentDetails: () => import('./older/PaymentDetails'),
    PaymentContent: () => import('./older/PaymentContent'),
    PaymentsDashboard: () => import('./older/PaymentsDashboard'),
    PaymentsCustomize: () => import('./older/PaymentsCustomize'),
    PaymentsSettingsCX: () => import('./older/PaymentsSettingsCX'),
    InvoiceHistoryCX: () => import('./older/InvoiceHistoryCX'),
    AutoPayCX: () => import('./older/AutoPayCX'),
    OtherWaystoPay: () => import('./older/OtherWaystoPay'),
    PaymentsQuickPay: () => import('./older/PaymentsQuickPay'),
    PaymentsQuickPayConfirm: steps.paymentConfirmation,
    PayInAdvance: () => import('./older/PayInAdvance'),
    AddPaymentMethod: () => import('./older/AddPaymentMethod'),
    PayInAdvanceReview: steps.reviewPayment,
    PayInAdvanceConfirmation: steps.paymentConfirmation,
    SchedulePayments: () => import('./older/SchedulePayments'),
    PdfViewPage: steps.pdfViewPage,
    PaymentsMultiContract: () => import('./older/PaymentsMultiContract'),
    ...steps,
  },
  digital: {
    paymentCenter,
    payments: () => import('./center/DigitalPayments'),
    // Views of the payment center that are also screens.
    helpAndFaqs: paymentCenter,
    paymentSettings: paymentCenter,
    paymentHistory: paymentCenter,
    ...steps,
  },
} satisfies Layouts;
