import type { Language } from '../../src/services/member/session';
import type { LanguageContent } from '../../src/texts/LanguageContent';
import { en } from './en/en';
import { es } from './es/es';

/** Every text that the back end sends. A missing or wrong one does not compile. */
export const texts: Readonly<Record<Language, LanguageContent>> = { en, es };
