import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  digital: {
    paymentCenter: () => import('./center/PaymentCenter'),
    makeaPayment: () => import('./paying/MakeaPayment'),
    addPayment: () => import('./methods/AddPayment'),
    reviewPayment: () => import('./paying/ReviewPayment'),
    setupAutopay: () => import('./autopay/SetupAutopay'),
    pdfViewPage: () => import('./history/BillPage'),
    paymentHistory: () => import('./history/PaymentHistory'),
    paymentConfirmation: () => import('./paying/PaymentConfirmation'),
  },
} satisfies Layouts;
