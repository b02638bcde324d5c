import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

/** Screen readers and translators use the language that the page declares. */
export function useSpokenLanguage(language: string): ViewProps {
  useEffect(() => {
    document.documentElement.lang = language;
  }, [language]);
  return {};
}
