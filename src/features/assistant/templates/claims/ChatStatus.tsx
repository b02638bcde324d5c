import { StatusMark } from '@/features/claims/parts';
import { colors } from '@/themes/colors';

/** "denied" for "Denied: not covered", and "inprocess" for "In Process". */
export const statusKey = (status = '') => status.split(':', 1).join().toLowerCase().replace(/[\s/]/g, '');

export const isKnownStatus = (status?: string) => statusKey(status) in colors.claimsStatusType;

/** The status in the assistant's words, in the app's usual style. */
export const ChatStatus = ({ status }: { status?: string }) =>
  status ? <StatusMark status={statusKey(status)} word={status} /> : null;
