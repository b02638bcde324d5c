import { preferredLocales } from './preferredLocales';

/** The language of the member's phone or browser, if the app speaks it, or else English. */
export const deviceLanguage = () => (/^es\b/i.test(preferredLocales()[0] ?? '') ? 'es' : 'en');
