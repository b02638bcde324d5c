import { useSelector } from 'react-redux';
import { settings } from './settings';

/** The language that the member reads the app in. */
export const useLanguage = () => useSelector((root: object) => settings.read(root).languagePreference);

/** Of two tables with the same words, the one that the member can read. */
export const useTranslated = <Words>(english: Words, spanish: Words): Words =>
  useLanguage() === 'es' ? spanish : english;
