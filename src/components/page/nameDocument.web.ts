import type { LanguageContent } from '@/texts/LanguageContent';
import { brand } from '@/themes/brand';

const says = (texts: unknown, words: string): boolean =>
  texts === words ||
  (typeof texts === 'object' && texts !== null && Object.values(texts).some(part => says(part, words)));

/** These have names for care, such as "Visits during pregnancy". */
const ABOUT_CARE = [
  'behavioralhealth',
  'benefits',
  'careLaunchContent',
  'careTeam',
  'dashboard',
  'doctorMatch',
  'templatePageContent',
] as const satisfies readonly (keyof LanguageContent)[];

function tellsOfCare(words: string, texts: LanguageContent) {
  const { maternity, ...pages } = texts.appNavigation;
  return words === maternity || (!says(pages, words) && ABOUT_CARE.some(part => says(texts[part], words)));
}

let last = '';

/**
 * A browser keeps titles in its history, where whoever comes next reads them. So the tab is called by the first of these
 * names that the app itself has words for, and never by a member's doctor or letter, nor by the care that they look up.
 */
export function nameDocument(names: readonly string[], texts: LanguageContent) {
  const key = names.join('\n');
  if (key === last) return;
  last = key;
  const name = names.find(words => words && says(texts, words) && !tellsOfCare(words, texts)) ?? '';
  document.title = [...new Set([name, brand.name])].filter(Boolean).join(' · ');
}
