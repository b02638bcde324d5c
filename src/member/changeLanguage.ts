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

/** These filters contain words of the old language. */
export const clearAdvanceSearchFilters = creatorOf<undefined>('CLEAR_ADVANCE_SEARCH_FILTERS');

/**
 * Switches the whole app to another language and starts again at the home. False if the texts couldn't be
 * loaded: then nothing changes. Forms in progress are lost, so the member has to agree first.
 */
export async function changeLanguage(store: Store<object>, language: Language): Promise<boolean> {
  const session = getSession();
  const texts = await ask(store, actions.contentManagementRequest({ language }));
  // The member has signed out meanwhile, so the choice no longer applies.
  if (getSession() !== session) return true;
  if (texts.ended !== 'succeeded') return texts.ended === 'void';
  store.dispatch(actions.changeStoredLanguage(language));
  store.dispatch(actions.changeLanguageChanged(true));
  store.dispatch(clearAdvanceSearchFilters());
  store.dispatch(languageTurned());

  // The back end words the menus in the language that it has on record.
  const saved = await ask(store, actions.languagePreferenceRequest({ language }));
  if (saved.ended === 'void') return true;
  store.dispatch(actions.forgetSideMenu());
  store.dispatch(dashboard.actions.getConfigRequest());
  if (getCaregiverStatus(store.getState())) store.dispatch(dashboard.actions.getDelegateConfigRequest());
  NavigationService.startWith({ name: 'home' });
  return true;
}
