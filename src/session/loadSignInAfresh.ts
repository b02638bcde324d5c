import type { Dispatch } from 'redux';
import { loadAfresh, loadAtRest, takeLeft } from '@/native/page/loadAfresh';
import { login } from './login';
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
  userId: login.read(root).username,
});

/** After a session that has ended by itself, once the back ends have been told, unless somebody uses the page before. */
export const loadSignInAfresh = (getState: () => object, notice: SessionNotice) =>
  loadAfresh(isAnyUnderWay, () => signInPage(getState(), notice));

/** While the sign-in page rests, that is until `over` is aborted. */
export const loadRestingSignIn = (getState: () => object, over: AbortSignal) =>
  loadAtRest(isAnyUnderWay, () => signInPage(getState()), over);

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
