import { createSelector } from 'reselect';
import { myAccount } from '@/member/account';
import { shortZip } from '@/member/addressLines';
import { member } from '@/member/plan/olderMember';
import type { MemberAddress } from '@/services/member/account';

/** A member's address in the form that searches use. Unknown parts are null. */
export interface SearchAddress {
  type: string | null;
  addressLine1: string | null;
  addressLine2: string | null;
  city: string | null;
  zipCode: string | null;
  state: string | null;
  countyCode: string | null;
  countyName: string | null;
}

/** "12 Harbor Street Linden, KX 90012" */
const addressText = ({ addressLine1, addressLine2, city, state, zipCode }: SearchAddress) =>
  [addressLine1, addressLine2, city && `${city},`, state, zipCode].filter(Boolean).join(' ');

/** The home address, from which searches start. Undefined if it is unknown. */
function homeAmong(addresses: readonly SearchAddress[]) {
  const known = addresses.filter(({ type, addressLine1 }) => type && addressLine1);
  const home = known.find(({ type }) => type === 'permanentAddress') ?? known[0];
  return home && addressText(home);
}

type Known = { [Field in keyof SearchAddress]?: string | null };

const addressOf = (known: Known): SearchAddress => ({
  type: known.type || null,
  addressLine1: known.addressLine1 || null,
  addressLine2: known.addressLine2 || null,
  city: known.city || null,
  zipCode: shortZip(known.zipCode) || null,
  state: known.state || null,
  countyCode: known.countyCode || null,
  countyName: known.countyName || null,
});

const addressesIn = (addresses: readonly MemberAddress[]) =>
  addresses.map(address => addressOf({ ...address, zipCode: address.postalCode }));

/** The home that an employer's contract names, in a list. Empty for all other plans. */
export const getContractHome = createSelector(
  [(root: object) => member.read(root).defaultContract],
  (contract): SearchAddress[] => {
    const { isASOGroup, isMPP, homeAddress: home } = contract ?? {};
    if (!home || !(isASOGroup || isMPP)) return [];
    const { addressline1: addressLine1, addressline2: addressLine2, ...rest } = home;
    return [addressOf({ ...rest, type: 'permanentAddress', addressLine1, addressLine2 })];
  },
);

/**
 * The member's home and mailing addresses. Members of some employers' plans have no account, so theirs come from the
 * contract.
 */
export const getPermanentAddress = createSelector(
  [(root: object) => myAccount.read(root).myAccountSuccess?.data?.addresses, getContractHome],
  (addresses, ofContract) => (addresses?.length ? addressesIn(addresses) : ofContract),
);

export const getHomeAddress = (root: object) => homeAmong(getPermanentAddress(root));

export const homeIn = (addresses: readonly MemberAddress[] = []) => homeAmong(addressesIn(addresses));
