import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { settings } from '@/session/settings';

const KEY = 'toggleLanguageSelection';

/** Restores the language chosen on this device. Only read once, as a member's plan may have another. */
export function useStoredLanguage() {
  const dispatch = useDispatch();
  const language = useSelector((root: object) => settings.read(root).chosenLanguage);
  const [isRead, setRead] = useState(language !== null);

  useEffect(() => {
    if (isRead) return;
    readItem(KEY)
      .then(stored => {
        if (/^(en|es)$/i.test(stored)) dispatch(settings.actions.changeStoredLanguage(stored));
      })
      .catch(() => {})
      .finally(() => setRead(true));
  }, [dispatch, isRead]);
  useEffect(() => {
    if (isRead && language) storeItem(language, KEY).catch(() => {});
  }, [isRead, language]);
}
