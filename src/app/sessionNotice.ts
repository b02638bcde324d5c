import TimerOff from 'lucide-react-native/icons/timer-off';
import type { Dispatch } from 'redux';
import { showAlert } from '@/components/feedback/showAlert';
import { keepInTab, readInTab } from '@/native/page/keptInTab';
import type { Language } from '@/services/member/session';
import { settings } from '@/session/settings';

const NOTICE = 'sessionNotice';

/** Why a session has ended by itself, in the language of its member. */
interface SessionNotice {
  title: string;
  message: string;
  ok: string;
  language: Language;
}

/** Browsers load the app anew after a session, so they keep the notice until it is closed. */
export function showSessionNotice(notice: SessionNotice) {
  const { title, message, ok } = notice;
  keepInTab(NOTICE, notice);
  showAlert({
    picture: TimerOff,
    title,
    message,
    buttons: [{ title: ok, onPress: () => keepInTab(NOTICE, null) }],
    dismissable: false,
    replacesAll: true,
  });
}

/** For the start of the app. */
export function showKeptNotice(dispatch: Dispatch) {
  const notice = readInTab<SessionNotice>(NOTICE);
  if (!notice) return;
  dispatch(settings.actions.languagePreferenceSuccess(notice.language));
  dispatch(settings.actions.keepLanguage(true));
  showSessionNotice(notice);
}
