/*
 * Ties each payment view to the text key of its title and the component that draws its body, and
 * maps screen names to views. It is plain data, so picking a view takes a lookup instead of
 * branches.
 */
import { HelpFaqs } from '../help/HelpFaqs';
import { PaymentHistory } from '../history/PaymentHistory';
import { SchedulePayment } from '../planned/SchedulePayment';
import { PaymentSettings } from '../settings/PaymentSettings';
import { PaymentMultiContract } from './PaymentMultiContract';
import type { PaymentView } from './view';

/**
 * The keys are the names in PAYMENT_VIEWS; `as const` keeps each title a literal type.
 */
export const VIEWS = {
  paymentCenter: { title: 'paymentCenterTab', Body: PaymentMultiContract },
  schedulePayments: { title: 'schedulePaymentTab', Body: SchedulePayment },
  paymentHistory: { title: 'PaymentHistoryTab', Body: PaymentHistory },
  paymentSettings: { title: 'PaymentSettingsTab', Body: PaymentSettings },
  'help&Faqs': { title: 'helpAndFAQsTab', Body: HelpFaqs },
} as const;

/** Screens of this module that are also views of the payment center. */
export const VIEW_OF_SCREEN: Readonly<Record<string, PaymentView>> = {
  paymentHistory: 'paymentHistory',
  paymentSettings: 'paymentSettings',
  helpAndFaqs: 'help&Faqs',
};
