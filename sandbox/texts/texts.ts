import type { Language } from '../../src/services/member/session';
import type { LanguageContent } from '../../src/texts/LanguageContent';
import { en } from './en/en';
import { es } from './es/es';

/** All texts that the back end sends. The compiler finds missing or wrong ones. */
export const texts: Readonly<Record<Language, LanguageContent>> = { en, es };
