import { useRoute } from '@react-navigation/native';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { InvoiceRequest } from '@/services/member/paymentHistory';
import { getRoute } from '@/services/platform';
import { urlConfig } from '@/services/urlConfig';
import type { ChoiceOfPlan } from './older/useOpenContract';
import { layouts } from './screens';

/** The older screen for each route. In the newer generation, all routes start at the payment center. */
const SCREENS: Readonly<Record<string, string>> = {
  billPay: 'Payments',
  Payments: 'Payments',
  PaymentsDashboard: 'PaymentsMultiContract',
  PaymentsDashboard1: 'PaymentsDashboard',
  PaymentBarcode: 'PaymentBarcode',
  paymentScreen: 'PaymentContent',
  PaymentContent: 'PaymentContent',
  PaymentDetails: 'PaymentDetails',
  PaymentsCustomize: 'PaymentsCustomize',
  PaymentsCustomize1: 'PaymentsCustomize',
  PaymentsConfirm: 'PaymentsConfirm',
  PaymentsReview: 'PaymentsReview',
  AutoPayCX: 'PaymentsMultiContract',
  AutoPayCX1: 'AutoPayCX',
  PaymentsQuickPay: 'PaymentsQuickPay',
  PaymentsQuickPayConfirm: 'PaymentsQuickPayConfirm',
  PayInAdvance: 'PayInAdvance',
  PayInAdvanceReview: 'PayInAdvanceReview',
  PayInAdvanceConfirmation: 'PayInAdvanceConfirmation',
  PaymentsSettingsCX: 'PaymentsSettingsCX',
  InvoiceHistoryCX: 'InvoiceHistoryCX',
  OtherWaystoPay: 'OtherWaystoPay',
  AddPaymentMethod: 'AddPaymentMethod',
  SchedulePayments: 'SchedulePayments',
  PdfViewPage: 'PdfViewPage',
  PaymentsMultiContract: 'PaymentsMultiContract',
  EditPaymentMethod: 'AddPaymentMethod',
  MakeaPayment: 'MakeaPayment',
};

/** These routes open the list of plans, each for a different purpose. */
const PURPOSES: Readonly<Record<string, ChoiceOfPlan>> = {
  AutoPayCX: 'autopay',
  PaymentsMultiContract: 'anything',
};

/** Payments of a custom amount have separate routes for today and for later. */
const DEFAULTS: Readonly<Record<string, Pick<PaymentsParams, 'source'>>> = {
  PaymentsCustomize1: { source: 'schedule' },
};

/** Back ends with this word in their address take everybody's payments as the digital platform does. */
const DIGITAL_FOR_ALL = 'purple';

const layoutOf = () =>
  getRoute() === 'digital' || urlConfig.baseUrl.toLowerCase().includes(DIGITAL_FOR_ALL)
    ? 'digital'
    : 'legacy';

interface PaymentsParams extends LinkedLayout {
  srcIndex?: number;
  contractId?: string;
  cntractID?: string;
  source?: string;
  pdfInvoiceData?: InvoiceRequest;
  /** The contract of the only bill that is due, for members who want to pay it immediately. */
  pays?: string;
}

/** Premiums: what is due, paying it, and past payments. */
export default function PaymentsContainer({ layout, screen, pays, ...params }: PaymentsParams) {
  const { name } = useRoute();
  const quickly = layoutOf() === 'legacy' && pays ? { contractId: pays } : undefined;
  return (
    <FeatureHost
      name="Payments"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={layoutOf}
      screen={quickly ? 'PaymentsQuickPay' : SCREENS[name]}
      params={{ ...DEFAULTS[name], ...params, ...quickly, isFor: PURPOSES[name] }}
      countsScreens={layoutOf() === 'legacy'}
    />
  );
}
