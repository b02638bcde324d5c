import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

/** Screen readers and translators go by the language that the page names. */
export function useSpokenLanguage(language: string): ViewProps {
  useEffect(() => {
    document.documentElement.lang = language;
  }, [language]);
  return {};
}
