import { digitsOf } from '@/format/digits';

export const CODE_LENGTH = 6;

const wholeCode = /(?:^|\D)(\d{3})[\s\p{Pd}]?(\d{3})(?!\d)/u;

/**
 * The digits of the new text in a field that contained `before`: typed, or pasted as "123 456", "123-456" or
 * with a whole sentence around it. A code pasted after an old one replaces it.
 */
export function readCode(text: string, before = ''): string {
  const added = text.startsWith(before) ? text.slice(before.length) : text;
  const [, start, end] = wholeCode.exec(added) ?? wholeCode.exec(text) ?? [];
  return start && end ? start + end : digitsOf(text).slice(0, CODE_LENGTH);
}
