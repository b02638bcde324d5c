import { useSelector } from 'react-redux';
import { settings } from './settings';

/** The language that the member reads the app in. */
export const useLanguage = () => useSelector((root: object) => settings.read(root).languagePreference);
