import { DONE, type FlowTools, type Outcome } from '@/slices/flowMiddleware';
import { requestOf } from './outcomes';

/** Texts for the older payment pages that are part of the app, by page. */
const CONTENT = {
  AddBankAccount: { loaderLabel: 'Loading Please Wait', accountHolderName: 'Account holder name*' },
  AddCreditCard: {},
  AddPaymentMethod: {},
  AutoPay: {},
  InvoiceHistoryCX: {},
  InvoiceHistoryPage: {},
  OtherwaysToPay: {},
  PaymentHistoryPage: {},
  PaymentsConfirm: {},
  PaymentsCustomize: {},
  PaymentsDashboard: {},
  PaymentsMultiContract: {},
  PaymentsQuickPay: {},
  PaymentsQuickPayConfirm: {},
  PaymentsReview: {},
  PaymentsSettingsCX: {},
  PdfViewPage: {},
  SchedulePayments: {},
};

export type CxContent = typeof CONTENT;

export async function cxPaymentContent(_request: undefined, { dispatch }: FlowTools): Promise<Outcome> {
  dispatch(requestOf<CxContent>('getCxPaymentsContentSuccess')(CONTENT));
  return DONE;
}
