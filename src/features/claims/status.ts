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

/** Converts the back end's status to a key for colours and icons. Unknown ones stay as they are. */
export const checkStatusType = (status: string) => KEYS[status.toLowerCase().replace(' ', '')] ?? status;

/** The name of a status's icon, such as "statusPartial". */
export function statusCapitalize(status: string) {
  const key = checkStatusType(status);
  return `status${capital(key)}`;
}

const COLORS: Readonly<Record<string, string>> = colors.statusType;

export function statusColor(status: string) {
  const key = checkStatusType(status);
  // "Closed" doesn't say how it ended, so it isn't green.
  if (key === 'closed') return colors.labelSecondary;
  return COLORS[key] ?? COLORS[key.toLowerCase()] ?? colors.labelSecondary;
}
