import { readAmount } from '@/format/money';

export const validateAmount = (text: string) => (readAmount(text) ?? 0) > 0;

/** Formats the amount that the member typed, such as "312.40". */
export const formatDecimals = (text: string) => (readAmount(text) ?? 0).toFixed(2);

/** The maximum length of the name for a card or account. */
export const LONGEST_NAME = 26;
