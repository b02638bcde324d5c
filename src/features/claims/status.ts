import { capital } from '@/format/capital';
import { colors } from '@/themes/colors';

const KEYS: Readonly<Record<string, string>> = {
  void: 'voided',
  pending: 'pending',
  denied: 'denied',
  partial: 'partial',
  partiallypaid: 'partial',
  processed: 'processed',
  reversed: 'reversed',
  open: 'opened',
  closed: 'closed',
  'open-new': 'open-new',
};

/** The back end's status as a key for colours and icons. A status that it doesn't know stays as it is. */
export const checkStatusType = (status: string) => KEYS[status.toLowerCase().replace(' ', '')] ?? status;

/** The name of the drawing that stands for a status, such as "statusPartial". */
export function statusCapitalize(status: string) {
  const key = checkStatusType(status);
  return `status${capital(key)}`;
}

const COLORS: Readonly<Record<string, string>> = colors.statusType;

export function statusColor(status: string) {
  const key = checkStatusType(status);
  // It doesn't tell how the matter ended: no reason for green.
  if (key === 'closed') return colors.labelSecondary;
  return COLORS[key] ?? COLORS[key.toLowerCase()] ?? colors.labelSecondary;
}
