import type { Address } from '@/components/form/person/AddressFields';
import type { AddressUpdate, PostalAddress } from '@/services/member/contactData';

/** An address in the plan's format, with the street and apartment on one line. */
export type ChosenAddress = Required<Omit<AddressUpdate, 'type'>>;

/** The street followed by the apartment. */
export const streetLine = ({ addressLine1, addressLine2 }: Address) =>
  [addressLine1.trim(), addressLine2.trim()].filter(Boolean).join(' ');

const asText = ({ addressLine1, city, state, zipCode }: ChosenAddress) =>
  [addressLine1, city, state, zipCode].join(' ').toLowerCase();

const bare = (word = '') => word.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');

/**
 * Whether one word abbreviates the other, such as "Ave" for "Avenue". Single letters don't count, because they may be
 * an apartment.
 */
function isSameWord(one: string, other: string) {
  const [short = '', long = ''] = [one, other].sort((a, b) => a.length - b.length);
  const isShortened = /^\p{L}{2,}$/u.test(short) && new RegExp(`^${[...short].join('.*')}`).test(long);
  return short === long || isShortened;
}

/**
 * The postal service only knows buildings, so this adds the rest of the member's line, such as the apartment, to its
 * street line. Undefined if the two lines can't be matched word by word.
 */
function withFlat(entered: string, postal: string) {
  const own = entered.split(/\s+/);
  const street = postal.trim().split(/\s+/).map(bare);
  const last = street.length - 1;
  // "Park Way" for "Parkway".
  const isSplit = street.some(
    (word, place) => own[place + 1] && bare(`${own[place]}${own[place + 1]}`) === word,
  );
  const isAligned = street.every((word, place) => {
    const written = bare(own[place]);
    if (place === 0) return written === word;
    // The postal service corrects street names, so for these only the first letter must match.
    return place === last ? isSameWord(written, word) && !isSplit : written[0] === word[0];
  });
  return isAligned ? [postal.trim(), ...own.slice(street.length)].join(' ') : undefined;
}

/** The address as entered and, if different, as the postal service spells it. */
export function postalChoices(entered: Address, postal: PostalAddress | undefined) {
  const own: ChosenAddress = {
    addressLine1: streetLine(entered),
    city: entered.city.trim(),
    state: entered.state,
    zipCode: entered.zipCode,
    countyCode: '',
  };
  const street = withFlat(entered.addressLine1.trim(), postal?.AddrLine1 ?? '');
  if (!street) return { entered: own };
  const addressLine1 = [street, entered.addressLine2.trim()].filter(Boolean).join(' ');
  const recommended: ChosenAddress = {
    addressLine1,
    city: postal?.City ?? own.city,
    state: postal?.StateProvCode ?? own.state,
    zipCode: postal?.ZipFirstFive ?? own.zipCode,
    countyCode: postal?.CountyCode ?? '',
  };
  return asText(recommended) === asText(own) ? { recommended } : { entered: own, recommended };
}

export type PostalChoices = Partial<Record<'entered' | 'recommended', ChosenAddress>>;
