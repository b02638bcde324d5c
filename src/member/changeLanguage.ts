import type { Store } from 'redux';
import { NavigationService } from '@/navigation/NavigationService';
import type { Language } from '@/services/member/session';
import { settings } from '@/session/settings';
import { getSession } from '@/session/tokens';
import { creatorOf, languageTurned } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { dashboard } from './dashboard';
import { getCaregiverStatus } from './plan/contracts';

const { actions } = settings;

/** Filters of finding care hold words. */
export const clearAdvanceSearchFilters = creatorOf<undefined>('CLEAR_ADVANCE_SEARCH_FILTERS');

/**
 * Turns the whole app to another language and starts again at the home. False when the texts could not be loaded: then
 * everything stays as it is. Nothing that is written stays, so the member agrees to that first.
 */
export async function changeLanguage(store: Store<object>, language: Language): Promise<boolean> {
  const session = getSession();
  const texts = await ask(store, actions.contentManagementRequest({ language }));
  // Whoever has signed out, or in, since then has chosen nothing.
  if (getSession() !== session) return true;
  if (texts.ended !== 'succeeded') return texts.ended === 'void';
  store.dispatch(actions.changeStoredLanguage(language));
  store.dispatch(actions.changeLanguageChanged(true));
  store.dispatch(clearAdvanceSearchFilters());
  store.dispatch(languageTurned());

  // The back end words the menus in the language that it knows of.
  const saved = await ask(store, actions.languagePreferenceRequest({ language }));
  if (saved.ended === 'void') return true;
  store.dispatch(dashboard.actions.getConfigRequest());
  if (getCaregiverStatus(store.getState())) store.dispatch(dashboard.actions.getDelegateConfigRequest());
  NavigationService.startWith({ name: 'home' });
  return true;
}
