import type { Address } from '@/components/form/person/AddressFields';
import type { AddressUpdate, PostalAddress } from '@/services/member/contactData';

/** What the plan keeps of an address: one line for the street with the flat. */
export type ChosenAddress = Required<Omit<AddressUpdate, 'type'>>;

/** The street line, with the flat behind it. */
export const streetLine = ({ addressLine1, addressLine2 }: Address) =>
  [addressLine1.trim(), addressLine2.trim()].filter(Boolean).join(' ');

const asText = ({ addressLine1, city, state, zipCode }: ChosenAddress) =>
  [addressLine1, city, state, zipCode].join(' ').toLowerCase();

const bare = (word = '') => word.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');

/** "Ave" is Avenue. One letter may as well be a flat. */
function isSameWord(one: string, other: string) {
  const [short = '', long = ''] = [one, other].sort((a, b) => a.length - b.length);
  const isShortened = /^\p{L}{2,}$/u.test(short) && new RegExp(`^${[...short].join('.*')}`).test(long);
  return short === long || isShortened;
}

/**
 * The post's street line with all that the member wrote behind house and street, such as the flat: the post knows houses
 * only. Nothing where the two lines can't be laid side by side, word by word.
 */
function withFlat(entered: string, postal: string) {
  const own = entered.split(/\s+/);
  const street = postal.trim().split(/\s+/).map(bare);
  const last = street.length - 1;
  const isAligned = street.every((word, place) => {
    const written = bare(own[place]);
    if (place === 0) return written === word;
    // The post corrects names of streets.
    return place === last ? isSameWord(written, word) : written[0] === word[0];
  });
  return isAligned ? [postal.trim(), ...own.slice(street.length)].join(' ') : undefined;
}

/** The address as the member entered it, and as the post writes it where that differs. */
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
