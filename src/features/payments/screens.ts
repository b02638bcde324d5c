import type { Layouts } from '@/module/FeatureModule';

const paymentCenter = () => import('./center/PaymentCenter');

export const layouts = {
  digital: {
    paymentCenter,
    payments: () => import('./hub/DigitalPayments'),
    makeaPayment: () => import('./paying/MakeaPayment'),
    addPayment: () => import('./methods/AddPayment'),
    reviewPayment: () => import('./paying/ReviewPayment'),
    // Views of the center are screens too.
    helpAndFaqs: paymentCenter,
    paymentSettings: paymentCenter,
    setupAutopay: () => import('./autopay/SetupAutopay'),
    addPaymentConfirmation: () => import('./methods/AddPaymentConfirmation'),
    pdfViewPage: () => import('./history/BillPage'),
    paymentHistory: paymentCenter,
    paymentConfirmation: () => import('./paying/PaymentConfirmation'),
    sendPaymentConfirmation: () => import('./receipt/SendPaymentConfirmation'),
    Disclaimer: () => import('./help/Disclaimer'),
  },
} satisfies Layouts;
