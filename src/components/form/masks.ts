import { digitsOf } from '@/format/digits';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { readPhone } from './person/read';

/** Formats a number once it is complete. */
const phone = (text: string) => formatPhoneNumber(readPhone(text)) ?? text;

/** Adds the slashes, unless the text starts with a year. */
const date = (text: string) =>
  text.replace(/^(0\d|1[0-2])(\d)/, '$1/$2').replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');

/** "4111 1111 1111 1111", as it is on the card. */
const cardNumber = (text: string) => digitsOf(text).replace(/(\d{4})(?=\d)/g, '$1 ');

/** "09/29", unless the month has only one digit. */
const expiry = (text: string) => text.replace(/^(0\d|1[0-2])(\d)/, '$1/$2');

/** Format text in a field while it is typed or pasted. */
export const masks = { phone, date, cardNumber, expiry };
export type Mask = keyof typeof masks;
