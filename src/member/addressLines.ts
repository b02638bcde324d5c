import type { MemberAddress } from '@/services/member/account';

/** The addresses that the member has chosen for mail, or else the first one that the plan knows. */
export function mailingAddresses(addresses: readonly MemberAddress[] = []) {
  const named = addresses.filter(({ type }) => type === 'mailingAddress');
  return named.length ? named : addresses.slice(0, 1);
}

/** "90012" of "900121234": plans store postal codes together with the four-digit extension. */
export const shortZip = (postalCode?: string | null) => postalCode?.slice(0, 5) ?? '';

/** "90012-1234", if the plan knows the extension. */
export const longZip = (postalCode?: string | null) =>
  postalCode?.replace(/^(\d{5})-?(\d{4})$/, '$1-$2') ?? '';

/** An address as it is written on an envelope. */
export function addressLines(
  { addressLine1, addressLine2, city, state, postalCode }: MemberAddress,
  writeZip = shortZip,
) {
  const area = [state, writeZip(postalCode)].filter(Boolean).join(' ');
  const place = [city, area].filter(Boolean).join(', ');
  return [addressLine1, addressLine2, place].filter(Boolean).join('\n');
}
