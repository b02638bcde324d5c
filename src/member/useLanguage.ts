import { useSelector } from 'react-redux';
import { settings } from '@/session/settings';

/** The language of the texts on the screen. Until the member's own have loaded, that is English. */
export const getLanguage = (root: object) => settings.read(root).contentSuccess?.language ?? 'en';

export const useLanguage = () => useSelector(getLanguage);

/** Of two tables with the same words, the one that the member can read. */
export const useTranslated = <Words>(english: Words, spanish: Words): Words =>
  useLanguage() === 'es' ? spanish : english;
