/*
 * Turns captured payments into the requests for receipts by email and text message, and builds the
 * consent that goes with a text. The form that the payment came from decides the wording:
 * `tellsEachSum` picks out the custom payments, and `isOlder` the forms whose texts leave out the
 * plan's name. Missing values mostly become empty strings.
 */
import { isToday } from 'date-fns/isToday';
import { formatMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import { plainNumber } from '@/member/account/contacts';
import type { CapturedPayment, EmailReceipt, TextReceipt } from '@/services/member/paymentCapture';
import { isOlder, type OrderSource } from './order';

/**
 * A readable day other than today gives the scheduled letter, even one in the past. Without such a
 * day, the form decides through `otherwise`.
 */
const letterFor = (day: Date | undefined, otherwise: EmailReceipt['templateID']) =>
  day ? (isToday(day) ? 'payment_confirmation' : 'scheduled_payment_confirmation') : otherwise;

/** One receipt for each payment. Scheduled payments have a different letter, and months paid in advance have none. */
export const emailReceipts = (
  payments: readonly CapturedPayment[],
  email: string,
  source?: OrderSource,
): EmailReceipt[] =>
  payments.map(({ contractId = '', confirmationNumber = '', id, paymentScheduleId, scheduledDate }) => ({
    contractId,
    confirmationNumber,
    toEmailAddress: email.trim(),
    id: id ?? paymentScheduleId ?? '',
    ...(source !== 'advance' && {
      templateID: letterFor(
        readDate(scheduledDate ?? ''),
        tellsEachSum(source) ? 'scheduled_payment_confirmation' : 'payment_confirmation',
      ),
    }),
  }));

/** For custom payments, the letter includes the amount that was taken, for any kind of plan. */
const tellsEachSum = (source?: OrderSource) => source === 'today' || source === 'schedule';

function sumOf(
  { amountPaid, paymentAmount, productType, planNm, invoiceId }: CapturedPayment,
  from?: OrderSource,
) {
  // The amount is put in as a plain number, so 85.3 reads "$85.3" and not "$85.30". An amount of 0
  // is still told; only a missing one gives an empty text.
  if (tellsEachSum(from))
    return {
      billAmount: amountPaid === undefined ? '' : `$${amountPaid}`,
      planType: productType ?? '',
      planNm: planNm ?? '',
      invoiceId: invoiceId ?? '',
    };
  // The ready-made text is preferred over formatting the number. Custom payments have returned
  // above, so `isOlder` leaves out the name just for "quickPay" and "advance".
  return {
    billAmount: paymentAmount ?? formatMoney(amountPaid) ?? '',
    planType: 'Health',
    ...(!isOlder(from) && { planNm: planNm ?? '' }),
  };
}

export const textReceipts = (
  payments: readonly CapturedPayment[],
  phone: string,
  source?: OrderSource,
): TextReceipt[] =>
  payments.map(payment => ({
    contractId: payment.contractId ?? '',
    confirmationNumber: payment.confirmationNumber ?? '',
    last4AccountNumber: payment.lastFour ?? '',
    paymentType: payment.paymentMethodType ?? '',
    ...sumOf(payment, source),
    receiverPhoneNumber: plainNumber(phone),
  }));

const EXPRESSED = { optType: 'EXPRESSED' };

/** The member's consent to this one text message, which the plan must keep on record. */
export function oneTimeConsent([first]: readonly CapturedPayment[], phone: string, cipId?: string) {
  // Read once, so that the audit and the consent carry the same time. Only the first payment's
  // confirmation number is recorded; without payments it is undefined.
  const now = new Date().toISOString();
  return {
    profile: { principalIdType: 'PARTY_ID', tenantId: 1, sourceCompanyCode: 1 },
    audit: { deviceId: '', sourceChannelId: 'IVR', transactionId: cipId, transactionTs: now },
    consents: [
      {
        consentCode: 'ONETIME_COMM',
        purposeCode: 'PAYMENT_NOTIFICATION',
        consentVerbiage: '',
        userConsentStatus: 1,
        ...EXPRESSED,
        consentEffectiveDate: now,
        consentTransactionId: first?.confirmationNumber,
        consentVersion: 1,
        localeCode: 'EN_US',
        channels: [
          { optValue: '1', ...EXPRESSED, channel: 'SMS', type: 'MOBILE', value: plainNumber(phone) },
        ],
      },
    ],
  };
}
