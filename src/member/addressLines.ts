import type { MemberAddress } from '@/services/member/account';

/** Where mail goes: every address that the member named for it, or else the first that the plan knows. */
export function mailingAddresses(addresses: readonly MemberAddress[] = []) {
  const named = addresses.filter(({ type }) => type === 'mailingAddress');
  return named.length ? named : addresses.slice(0, 1);
}

const ZIP_LENGTH = 5;

/** An address as it stands on an envelope. */
export function addressLines({ addressLine1, addressLine2, city, state, postalCode }: MemberAddress) {
  const area = [state, postalCode?.slice(0, ZIP_LENGTH)].filter(Boolean).join(' ');
  const place = [city, area].filter(Boolean).join(', ');
  return [addressLine1, addressLine2, place].filter(Boolean).join('\n');
}
