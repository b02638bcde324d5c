import type { Address } from '@/components/form/person/AddressFields';
import type { AddressUpdate, PostalAddress } from '@/services/member/contactData';

/** What the plan keeps of an address: one line for the street with the flat. */
export type ChosenAddress = Required<Omit<AddressUpdate, 'type'>>;

const FLAT_AT_END = /\s(?:(?:apartment|apt|unit|suite|ste)\b|#)\W*\w+$/i;

/** The street line, with the flat behind it. */
export const streetLine = ({ addressLine1, addressLine2 }: Address) =>
  [addressLine1.trim(), addressLine2.trim()].filter(Boolean).join(' ');

const asText = ({ addressLine1, city, state, zipCode }: ChosenAddress) =>
  [addressLine1, city, state, zipCode].join(' ').toLowerCase();

/**
 * The address as the member entered it, and as the post writes it where that differs. The post knows houses, not flats:
 * the member's own stays with either.
 */
export function postalChoices(entered: Address, postal: PostalAddress | undefined) {
  const own: ChosenAddress = {
    addressLine1: streetLine(entered),
    city: entered.city.trim(),
    state: entered.state,
    zipCode: entered.zipCode,
    countyCode: '',
  };
  if (!postal?.AddrLine1) return { entered: own };
  const flat = entered.addressLine2.trim() || FLAT_AT_END.exec(entered.addressLine1.trim())?.[0].trim() || '';
  const hasFlat = postal.AddrLine1.toLowerCase().endsWith(flat.toLowerCase());
  const recommended: ChosenAddress = {
    addressLine1: hasFlat ? postal.AddrLine1 : `${postal.AddrLine1} ${flat}`,
    city: postal.City ?? own.city,
    state: postal.StateProvCode ?? own.state,
    zipCode: postal.ZipFirstFive ?? own.zipCode,
    countyCode: postal.CountyCode ?? '',
  };
  return asText(recommended) === asText(own) ? { recommended } : { entered: own, recommended };
}

export type PostalChoices = Partial<Record<'entered' | 'recommended', ChosenAddress>>;
