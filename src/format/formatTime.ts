import type { Language } from '@/services/member/session';

const HALF = /\s*([ap])\.?\s?m\.?$/i;

/** "8:30 AM" as members read it in their language: "8:30 a. m.", which never breaks into two lines. */
export const formatTime = (time: string, language: Language): string =>
  language === 'es'
    ? time.replace(HALF, (_half, letter: string) => `\u00a0${letter.toLowerCase()}.\u00a0m.`)
    : time;
