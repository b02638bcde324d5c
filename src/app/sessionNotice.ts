import TimerOff from 'lucide-react-native/icons/timer-off';
import type { Store } from 'redux';
import { showAlert } from '@/components/feedback/showAlert';
import { loadAfresh, takeLeft } from '@/native/page/loadAfresh';
import { untilAnswered } from '@/session/send';
import { getLanguageOfSignIn, settings } from '@/session/settings';

/** Why a session has ended by itself, in the language of its member. */
interface SessionNotice {
  title: string;
  message: string;
  ok: string;
}

const show = ({ title, message, ok }: SessionNotice) =>
  showAlert({
    picture: TimerOff,
    title,
    message,
    buttons: [{ title: ok }],
    dismissable: false,
    replacesAll: true,
  });

/** What the sign-in page needs to look the same after a browser has loaded it afresh. */
const signInPage = (root: object, notice: SessionNotice) => ({
  notice,
  language: getLanguageOfSignIn(root),
  texts: settings.read(root).contentSuccess,
});

/** In browsers, the page then loads afresh, once all back ends have been `told` and have answered. */
export function tellSessionEnd(
  { getState }: Pick<Store<object>, 'getState'>,
  notice: SessionNotice,
  told: Promise<unknown>,
) {
  show(notice);
  void loadAfresh(told.then(untilAnswered), () => signInPage(getState(), notice));
}

/** For the start of the app: if this was only to load the page afresh, the notice is still there. */
export function tellSessionEndAgain({ dispatch }: Pick<Store, 'dispatch'>) {
  const left = takeLeft<ReturnType<typeof signInPage>>();
  if (!left) return;
  const { notice, language, texts } = left;
  dispatch(settings.actions.languagePreferenceSuccess(language));
  dispatch(settings.actions.keepLanguage(true));
  if (texts) dispatch(settings.actions.contentManagementSuccess(texts));
  show(notice);
}
