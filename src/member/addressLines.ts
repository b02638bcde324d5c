import type { MemberAddress } from '@/services/member/account';

const ZIP_LENGTH = 5;

/** An address as it stands on an envelope. */
export const addressLines = ({ addressLine1, addressLine2, city, state, postalCode }: MemberAddress) =>
  [addressLine1, addressLine2, `${city}, ${state} ${postalCode?.slice(0, ZIP_LENGTH) ?? ''}`]
    .filter(Boolean)
    .join('\n');
