import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  digital: {
    paymentCenter: () => import('./center/PaymentCenter'),
    makeaPayment: () => import('./paying/MakeaPayment'),
    reviewPayment: () => import('./paying/ReviewPayment'),
    paymentConfirmation: () => import('./paying/PaymentConfirmation'),
  },
} satisfies Layouts;
