import { formatPhoneNumber } from '@/format/formatPhoneNumber';

const COUNTRY = '1';
const PHONE_DIGITS = 10;

/** Written out once the number is complete, so that nobody's cursor jumps while they type or mend it. */
function phone(text: string) {
  const digits = text.replace(/\D/g, '');
  const hasCountry = digits.length > PHONE_DIGITS && digits.startsWith(COUNTRY);
  return formatPhoneNumber(digits.slice(hasCountry ? 1 : 0).slice(0, PHONE_DIGITS)) ?? text;
}

const date = (text: string) => text.replace(/^(\d\d)(\d)/, '$1/$2').replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');

/** How what is typed or pasted stands in a field. */
export const masks = { phone, date };
export type Mask = keyof typeof masks;
