import { digitsOf } from '@/format/digits';

const upTo = (text: string, most: number) => digitsOf(text).slice(0, most);

/** What stands in a field while the member types. A sign of the mask comes with the digit after it, so it can be deleted. */
export const masks = {
  /** "4111 1111 1111 1111" */
  cardNumber: (text: string) => upTo(text, 16).replace(/(\d{4})(?=\d)/g, '$1 '),
  /** "09/29" */
  expiry: (text: string) => upTo(text, 4).replace(/^(\d{2})(?=\d)/, '$1/'),
};
