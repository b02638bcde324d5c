import { withPoint } from '@/format/money';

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

/** What a card's or an account's name may have, once it is sent. */
export const LONGEST_NAME = 26;
