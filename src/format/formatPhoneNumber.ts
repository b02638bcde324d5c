import { digitsOf } from './digits';

/** Puts the ten digits of a phone number into a pattern; null if there aren't ten. Not for each keystroke. */
export function formatPhoneNumber(value: string | number | null | undefined, pattern = '(000) 000-0000') {
  const digits = digitsOf(String(value ?? ''));
  if (digits.length !== 10) return null;
  let next = 0;
  return pattern.replace(/0/g, () => digits.charAt(next++));
}
