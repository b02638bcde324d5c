import { withPoint } from '@/format/money';

/** As the assistant's service knows addresses: in small letters, with a domain of two longer parts. */
export function validateEmail(text: string): boolean {
  const [, domain = ''] = text.split('@');
  const [name = '', ending = ''] = domain.split('.');
  return (
    /[a-z0-9]+@[a-z]+.[a-z]{2,3}/.test(text) && name.length > 1 && ending.length > 1 && !text.includes(' ')
  );
}

/** "12.5", while it is typed. */
export function numberWithDecimal(text: string): string {
  const [whole = '', ...cents] = withPoint(text)
    .split('.')
    .map(part => part.replace(/\D/g, ''));
  return cents.length ? `${whole}.${cents[0]?.slice(0, 2)}` : whole;
}

export const validateAmount = (text: string) => Number(text) > 0;

/** "5." is sent as "5.00", and "05" is taken for cents. */
export function formatDecimals(text: string): string {
  const [whole = '', cents] = text.split('.');
  if (cents !== undefined) return `${whole || '0'}.${cents.padEnd(2, '0')}`;
  return /^0[1-9]$/.test(text) ? `0.${text[1]}` : text;
}

/** "01/02/1990", while it is typed. */
export const handleDateChange = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d{2})(\d)/, '$1/$2')
    .replace(/^(\d{2}\/\d{2})(\d)/, '$1/$2');

/** "1990-01-02"; nothing for a day that is only half typed. */
export function isoBirthday(text: string): string | undefined {
  const [, month, day, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text) ?? [];
  return year && `${year}-${month}-${day}`;
}

/** What a card's or an account's name may have, once it is sent. */
export const LONGEST_NAME = 26;
