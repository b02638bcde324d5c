import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { keepInTab, readInTab } from '@/native/page/keptInTab';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { settings } from '@/session/settings';

const KEY = 'toggleLanguageSelection';
/** Whether whoever uses this tab has chosen it. The provider's page leads them back to an app that starts anew. */
const IS_THEIRS = 'languageIsTheirs';

const { changeStoredLanguage, choiceKnown, leaveChosenLanguage } = settings.actions;

/**
 * Restores the language chosen on this device. The sign-in page goes on speaking it, but it may be another person's
 * choice. So it doesn't change the language of whoever signs in next.
 */
export function useStoredLanguage() {
  const dispatch = useDispatch();
  const language = useSelector((root: object) => settings.read(root).chosenLanguage);
  const isTheirs = useSelector((root: object) => settings.read(root).isChoiceTheirs);
  const isRead = useSelector((root: object) => settings.read(root).isChoiceKnown);

  useEffect(() => {
    if (isRead) return;
    readItem(KEY)
      .then(stored => {
        if (!/^(en|es)$/i.test(stored)) return;
        dispatch(changeStoredLanguage(stored));
        if (!readInTab(IS_THEIRS)) dispatch(leaveChosenLanguage());
      })
      .catch(() => {})
      .finally(() => dispatch(choiceKnown()));
  }, [dispatch, isRead]);
  useEffect(() => {
    if (isRead && language) storeItem(language, KEY).catch(() => {});
  }, [isRead, language]);
  useEffect(() => {
    if (isRead) keepInTab(IS_THEIRS, isTheirs);
  }, [isRead, isTheirs]);
}
