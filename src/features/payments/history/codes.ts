import type { PaymentRecordsTexts } from '@/texts/paymentRecords';

/** The back end's codes for products and states, in any letter case, with the names of their texts. */
const NAMES: Readonly<Record<string, keyof PaymentRecordsTexts>> = {
  health: 'health',
  medical: 'health',
  dental: 'dental',
  vision: 'vision',
  pharmacy: 'pharmacy',
  rx: 'pharmacy',
  paid: 'paid',
  posted: 'paid',
  success: 'paid',
  pending: 'beingChecked',
  processing: 'beingChecked',
  failed: 'notPaid',
  declined: 'notPaid',
  returned: 'returned',
  active: 'active',
  terminated: 'ended',
  inactive: 'ended',
};

/** Whether a bank has turned a payment down, or is still thinking about it. */
export const isNotPaid = (status = '') => ['notPaid', 'returned'].includes(NAMES[status.toLowerCase()] ?? '');
export const isBeingChecked = (status = '') => NAMES[status.toLowerCase()] === 'beingChecked';

/** A code in the member's language; one that nobody knows as it came. */
export const nameOfCode = (code = '', texts: PaymentRecordsTexts) =>
  texts[NAMES[code.toLowerCase()] ?? ('' as keyof PaymentRecordsTexts)] || code;
