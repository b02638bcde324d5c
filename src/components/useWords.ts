import { useSelector } from 'react-redux';
import { settings } from '@/session/settings';

const english = {
  show: 'Show',
  hide: 'Hide',
  invalid: (field?: string) => `Invalid ${field || 'Format'}`,
};

const spanish: typeof english = {
  show: 'Mostrar',
  hide: 'Ocultar',
  invalid: field => (field ? `Revise este dato: ${field}` : 'Formato incorrecto'),
};

/** The words that belong to the widgets themselves, in the member's language. */
export const useWords = () =>
  useSelector((root: object) => (settings.read(root).languagePreference === 'es' ? spanish : english));
