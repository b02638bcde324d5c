import { digitsOf } from './digits';

/** Writes the ten digits of a number into a pattern; null when there are more or fewer. Not for a field at each key. */
export function formatPhoneNumber(value: string | number | null | undefined, pattern = '(000) 000-0000') {
  const digits = digitsOf(String(value ?? ''));
  if (digits.length !== 10) return null;
  let next = 0;
  return pattern.replace(/0/g, () => digits.charAt(next++));
}
