import { digitsOf } from '@/format/digits';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { readPhone } from './person/read';

/** Written out once the number is whole. */
const phone = (text: string) => formatPhoneNumber(readPhone(text)) ?? text;

/** The slashes come by themselves, unless the text begins with a year. */
const date = (text: string) =>
  text.replace(/^(0\d|1[0-2])(\d)/, '$1/$2').replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');

/** "4111 1111 1111 1111", as on the card. */
const cardNumber = (text: string) => digitsOf(text).replace(/(\d{4})(?=\d)/g, '$1 ');

/** "09/29", unless the month is written with one digit. */
const expiry = (text: string) => text.replace(/^(0\d|1[0-2])(\d)/, '$1/$2');

/** How what is typed or pasted stands in a field. */
export const masks = { phone, date, cardNumber, expiry };
export type Mask = keyof typeof masks;
