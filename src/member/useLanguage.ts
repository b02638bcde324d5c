import { useSelector } from 'react-redux';
import { settings } from '@/session/settings';

/** The language of the texts on the screen: English until the member's own have loaded. */
export const getLanguage = (root: object) => settings.read(root).contentSuccess?.language ?? 'en';

export const useLanguage = () => useSelector(getLanguage);

/** Picks the table in the member's language. */
export const useTranslated = <Words>(english: Words, spanish: Words): Words =>
  useLanguage() === 'es' ? spanish : english;
