import type { PaymentRecordsTexts } from '@/texts/paymentRecords';

/** The names of the texts for the back end's codes for products and states. Upper and lower case don't matter. */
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

/** Whether a bank has refused a payment, or is still checking it. */
export const isNotPaid = (status = '') => ['notPaid', 'returned'].includes(NAMES[status.toLowerCase()] ?? '');
export const isBeingChecked = (status = '') => NAMES[status.toLowerCase()] === 'beingChecked';

/** The text for a code in the member's language. Unknown codes stay as they are, unless there is a better word. */
export const nameOfCode = (code = '', texts: PaymentRecordsTexts, otherwise = '') =>
  texts[NAMES[code.toLowerCase()] ?? ('' as keyof PaymentRecordsTexts)] || otherwise || code;
