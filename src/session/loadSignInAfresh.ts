import type { Dispatch } from 'redux';
import { leaveForPage, takeLeft } from '@/native/page/loadAfresh';
import { login } from './login';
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
  userId: login.read(root).username,
});

/** For the sign-in page that the browser loads after the session. */
export const leaveNotice = (getState: () => object, notice: SessionNotice) =>
  leaveForPage(signInPage(getState(), notice));

/** For the start of the app. Returns the notice that was on the page. */
export function recallSignIn(dispatch: Dispatch) {
  const left = takeLeft<ReturnType<typeof signInPage>>();
  if (!left) return undefined;
  dispatch(settings.actions.languagePreferenceSuccess(left.language));
  dispatch(settings.actions.keepLanguage(true));
  dispatch(login.actions.changeUserName(left.userId));
  if (left.texts) dispatch(settings.actions.contentManagementSuccess(left.texts));
  return left.notice;
}
