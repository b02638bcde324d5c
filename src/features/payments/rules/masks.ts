import { withPoint } from '@/format/money';

const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

/** What stands in a field while the member types. A sign of the mask comes with the digit after it, so it can be deleted. */
export const masks = {
  /** "4111 1111 1111 1111" */
  cardNumber: (text: string) => digitsOf(text, 16).replace(/(\d{4})(?=\d)/g, '$1 '),
  /** "09/29" */
  expiry: (text: string) => digitsOf(text, 4).replace(/^(\d{2})(?=\d)/, '$1/'),
  /** "1,250.5" */
  money: (text: string) => {
    const [whole = '', ...cents] = withPoint(text)
      .replace(/[^\d.]/g, '')
      .split('.');
    const grouped = whole.replace(/^0+(?=\d)/, '').replace(/\B(?=(\d{3})+$)/g, ',');
    return cents.length ? `${grouped}.${cents.join('').slice(0, 2)}` : grouped;
  },
};
