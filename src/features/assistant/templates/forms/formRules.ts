import { readAmount } from '@/format/money';

/** As the assistant's service knows addresses: in small letters, with a domain of two longer parts. */
export function validateEmail(text: string): boolean {
  const [, domain = ''] = text.split('@');
  const [name = '', ending = ''] = domain.split('.');
  return (
    /[a-z0-9]+@[a-z]+.[a-z]{2,3}/.test(text) && name.length > 1 && ending.length > 1 && !text.includes(' ')
  );
}

export const validateAmount = (text: string) => (readAmount(text) ?? 0) > 0;

/** "312.40", from an amount as the member wrote it. */
export const formatDecimals = (text: string) => (readAmount(text) ?? 0).toFixed(2);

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
