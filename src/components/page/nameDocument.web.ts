import { brand } from '@/themes/brand';

const says = (texts: unknown, words: string): boolean =>
  texts === words ||
  (typeof texts === 'object' && texts !== null && Object.values(texts).some(part => says(part, words)));

let last = '';

/**
 * A browser keeps titles in its history, where whoever comes next reads them. So the tab is called by the first of these
 * names that the app itself has words for, and never by a member's doctor or letter.
 */
export function nameDocument(names: readonly string[], texts: object) {
  const key = names.join('\n');
  if (key === last) return;
  last = key;
  const name = names.find(words => words && says(texts, words)) ?? '';
  document.title = [...new Set([name, brand.name])].filter(Boolean).join(' · ');
}
