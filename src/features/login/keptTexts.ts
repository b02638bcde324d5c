import { keepInTab, readInTab } from '@/native/page/keptInTab';
import type { Language } from '@/services/member/session';
import { settings } from '@/session/settings';
import { lastAnswer } from '@/slices/lastAnswers';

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
  const request = contentManagementRequest({ language });
  if (kept?.language !== language) return request;
  // Whoever presses "Sign in" at once leaves before the device has stored them for a day without the plan's texts.
  lastAnswer({ whose: null }, [request.type, request.payload], {}).keep(kept.texts);
  return contentManagementSuccess(kept);
}
