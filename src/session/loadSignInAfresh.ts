import type { Dispatch } from 'redux';
import { loadAfresh, takeLeft } from '@/native/page/loadAfresh';
import { isAnyUnderWay } from './send';
import { getLanguageOfSignIn, settings } from './settings';

/** Why a session has ended by itself, in the language of its member. */
export interface SessionNotice {
  title: string;
  message: string;
  ok: string;
}

/** What the sign-in page needs to look the same after a browser has loaded it afresh. */
const signInPage = (root: object, notice?: SessionNotice) => ({
  notice,
  language: getLanguageOfSignIn(root),
  texts: settings.read(root).contentSuccess,
});

/** After a session, once all back ends know of its end. */
export const loadSignInAfresh = (getState: () => object, notice?: SessionNotice) =>
  loadAfresh(isAnyUnderWay, () => signInPage(getState(), notice));

/** For the start of the app. Returns the notice that was on the page. */
export function recallSignIn(dispatch: Dispatch) {
  const left = takeLeft<ReturnType<typeof signInPage>>();
  if (!left) return undefined;
  dispatch(settings.actions.languagePreferenceSuccess(left.language));
  dispatch(settings.actions.keepLanguage(true));
  if (left.texts) dispatch(settings.actions.contentManagementSuccess(left.texts));
  return left.notice;
}
