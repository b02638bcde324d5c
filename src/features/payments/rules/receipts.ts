/*
 * Builds email and text receipts from captured payments, one for each, and the consent to a text
 * message. Unlike the letters that depend on the form, these depend on the payment's date alone.
 * Both the text receipts and the consent reduce the phone number through `digitsOf`, so they name
 * the same number.
 */
import { isToday } from 'date-fns/isToday';
import { readDate } from '@/format/readDate';
import type { CapturedPayment, EmailReceipt, TextReceipt } from '@/services/member/paymentCapture';

/**
 * A leading country code stays: "1 (202) 555-0143" becomes "12025550143".
 */
const digitsOf = (phone: string) => phone.replace(/\D/g, '');

/** A receipt for each payment. Planned ones have a letter of their own. */
export const emailReceipts = (payments: readonly CapturedPayment[], email: string): EmailReceipt[] =>
  payments.map(({ contractId = '', confirmationNumber = '', id, paymentScheduleId, scheduledDate }) => {
    // A missing or unreadable date counts as a payment made now and gets the ordinary letter.
    const day = readDate(scheduledDate ?? '');
    return {
      contractId,
      confirmationNumber,
      toEmailAddress: email.trim(),
      id: id ?? paymentScheduleId ?? '',
      templateID: day && !isToday(day) ? 'scheduled_payment_confirmation' : 'payment_confirmation',
    };
  });

/**
 * Fields that the payment lacks are sent as empty strings, not left out.
 */
export const textReceipts = (payments: readonly CapturedPayment[], phone: string): TextReceipt[] =>
  payments.map(payment => ({
    contractId: payment.contractId ?? '',
    confirmationNumber: payment.confirmationNumber ?? '',
    last4AccountNumber: payment.lastFour ?? '',
    paymentType: payment.paymentMethodType ?? '',
    planType: 'Health',
    billAmount: payment.paymentAmount ?? '',
    planNm: payment.planNm ?? '',
    receiverPhoneNumber: digitsOf(phone),
  }));

const EXPRESSED = { optType: 'EXPRESSED' };

/** The member's consent to this one text message, which the plan must keep. */
export function oneTimeConsent(
  [first]: readonly CapturedPayment[],
  phone: string,
  cipId?: string,
  now = new Date().toISOString(),
) {
  // `now` is used for both times, so they agree. With several payments, only the first one's
  // confirmation number is recorded.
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
        channels: [{ optValue: '1', ...EXPRESSED, channel: 'SMS', type: 'MOBILE', value: digitsOf(phone) }],
      },
    ],
  };
}
