import { StatusMark } from '@/features/claims/parts';
import { colors } from '@/themes/colors';

/** "Denied: not covered" is about "denied", and "In Process" about "inprocess". */
export const statusKey = (status = '') => status.split(':', 1).join().toLowerCase().replace(/[\s/]/g, '');

export const isKnownStatus = (status?: string) => statusKey(status) in colors.claimsStatusType;

/** The status in the assistant's words, drawn like any other. */
export const ChatStatus = ({ status }: { status?: string }) =>
  status ? <StatusMark status={statusKey(status)} word={status} /> : null;
