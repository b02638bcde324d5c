import { preferredLocales } from './preferredLocales';

/** The language of the member's phone or browser, as far as the app speaks it too. */
export const deviceLanguage = () => (/^es\b/i.test(preferredLocales()[0] ?? '') ? 'es' : 'en');
