import type { Language } from '@/services/member/session';

const HALF = /\s*([ap])\.?\s?m\.?$/i;

/** Formats "8:30 AM" for the member's language: in Spanish "8:30 a. m.", without a line break. */
export const formatTime = (time: string, language: Language): string =>
  language === 'es'
    ? time.replace(HALF, (_half, letter: string) => `\u00a0${letter.toLowerCase()}.\u00a0m.`)
    : time;
