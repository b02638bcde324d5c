import type { MemberAddress } from '@/services/member/account';

/** Where mail goes: every address that the member named for it, or else the first that the plan knows. */
export function mailingAddresses(addresses: readonly MemberAddress[] = []) {
  const named = addresses.filter(({ type }) => type === 'mailingAddress');
  return named.length ? named : addresses.slice(0, 1);
}

/** "90012" of "900121234": plans keep codes with the part for the street. */
export const shortZip = (postalCode?: string | null) => postalCode?.slice(0, 5) ?? '';

/** "90012-1234", where the plan knows the second part. */
export const longZip = (postalCode?: string | null) =>
  postalCode?.replace(/^(\d{5})-?(\d{4})$/, '$1-$2') ?? '';

/** An address as it stands on an envelope. */
export function addressLines(
  { addressLine1, addressLine2, city, state, postalCode }: MemberAddress,
  writeZip = shortZip,
) {
  const area = [state, writeZip(postalCode)].filter(Boolean).join(' ');
  const place = [city, area].filter(Boolean).join(', ');
  return [addressLine1, addressLine2, place].filter(Boolean).join('\n');
}
