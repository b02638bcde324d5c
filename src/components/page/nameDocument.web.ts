import type { LanguageContent } from '@/texts/LanguageContent';
import { brand } from '@/themes/brand';

const says = (texts: unknown, words: string): boolean =>
  texts === words ||
  (typeof texts === 'object' && texts !== null && Object.values(texts).some(part => says(part, words)));

/** Sections with names of care, such as "Visits during pregnancy". */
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
  return (
    words === maternity ||
    (!says([pages, texts.payments], words) && ABOUT_CARE.some(part => says(texts[part], words)))
  );
}

let last = '';

/**
 * Browsers keep titles in their history, where the next person can read them. So the tab gets the first of
 * these names that is one of the app's own texts, and never a doctor, a letter or the care that was looked
 * up.
 */
export function nameDocument(names: readonly string[], texts: LanguageContent) {
  const key = names.join('\n');
  if (key === last) return;
  last = key;
  const name = names.find(words => words && says(texts, words) && !tellsOfCare(words, texts)) ?? '';
  document.title = [...new Set([name, brand.name])].filter(Boolean).join(' · ');
}
