import { digitsOf } from '@/format/digits';

export const CODE_LENGTH = 6;

const wholeCode = /(?:^|\D)(\d{3})[\s\p{Pd}]?(\d{3})(?!\d)/u;

/**
 * The digits of what stands in the field after `before` did: typed, or pasted as "123 456", "123-456", or with all the
 * words around it. A code pasted behind an old one takes its place.
 */
export function readCode(text: string, before = ''): string {
  const added = text.startsWith(before) ? text.slice(before.length) : text;
  const [, start, end] = wholeCode.exec(added) ?? wholeCode.exec(text) ?? [];
  return start && end ? start + end : digitsOf(text).slice(0, CODE_LENGTH);
}
