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
  let read = 0;
  const isAligned = street.every((word, place) => {
    const written = bare(own[read++]);
    if (written === word) return true;
    // "Park Way" for "Parkway".
    if (written + bare(own[read]) === word) return Boolean(read++);
    // The postal service corrects street names, so for these only the first letter must match.
    const isLast = place === street.length - 1;
    // "Suite" looks like a long "St", and "Ste" like a short "Street".
    const isFlat = /^(suite|ste|studio)$/.test(written);
    return place > 0 && (isLast ? !isFlat && isSameWord(written, word) : written[0] === word[0]);
  });
  return isAligned ? [postal.trim(), ...own.slice(read)].join(' ') : undefined;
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
  const addressLine1 = withFlat(own.addressLine1, postal?.AddrLine1 ?? '');
  if (!addressLine1) return { entered: own };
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
