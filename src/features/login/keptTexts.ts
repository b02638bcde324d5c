import { keepInTab, readInTab } from '@/native/page/keptInTab';
import type { Language } from '@/services/member/session';
import { settings } from '@/session/settings';

const NAME = 'texts';
const { contentManagementRequest, contentManagementSuccess } = settings.actions;

/**
 * Browsers load the app anew after the provider's page. The texts are the largest answer by far, so these needn't come
 * again.
 */
export function keepTexts(root: object) {
  try {
    keepInTab(NAME, settings.read(root).contentSuccess);
  } catch {
    // The browser has no room for them.
  }
}

/** The action that brings the texts: those that were kept, which are only good once, or else the plan's. */
export function bringTexts(language: Language) {
  const kept = readInTab<Parameters<typeof contentManagementSuccess>[0]>(NAME);
  if (kept) keepInTab(NAME, null);
  return kept?.language === language
    ? contentManagementSuccess(kept)
    : contentManagementRequest({ language });
}
