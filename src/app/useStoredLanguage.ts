import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { useIdleTimer } from '@/session/useIdleTimer';

const KEY = 'toggleLanguageSelection';
/** In minutes without use. After this time, somebody else may be in front of the sign-in page. */
const CHOICE_GOOD_FOR = 5;

const { changeStoredLanguage, leaveChosenLanguage } = settings.actions;

/**
 * Restores the language chosen on this device. The sign-in page goes on speaking it, but it may be another person's
 * choice. So it doesn't change the language of whoever signs in next.
 */
export function useStoredLanguage() {
  const dispatch = useDispatch();
  const language = useSelector((root: object) => settings.read(root).chosenLanguage);
  const isSignedIn = useSelector((root: object) => login.read(root).userInterstitialSuccess !== null);
  const [isRead, setRead] = useState(language !== null);

  useEffect(() => {
    if (isRead) return;
    readItem(KEY)
      .then(stored => {
        if (!/^(en|es)$/i.test(stored)) return;
        dispatch(changeStoredLanguage(stored));
        dispatch(leaveChosenLanguage());
      })
      .catch(() => {})
      .finally(() => setRead(true));
  }, [dispatch, isRead]);
  useEffect(() => {
    if (isRead && language) storeItem(language, KEY).catch(() => {});
  }, [isRead, language]);
  useIdleTimer(isSignedIn ? null : CHOICE_GOOD_FOR, () => dispatch(leaveChosenLanguage()));
}
