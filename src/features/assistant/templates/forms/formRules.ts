import { readAmount } from '@/format/money';

export const validateAmount = (text: string) => (readAmount(text) ?? 0) > 0;

/** "312.40", from an amount as the member wrote it. */
export const formatDecimals = (text: string) => (readAmount(text) ?? 0).toFixed(2);

/** What a card's or an account's name may have, once it is sent. */
export const LONGEST_NAME = 26;
