import type { Language } from '../src/services/member/session';

/** A text for members, in each language. */
export type Words = Readonly<Record<Language, string>>;

export const words = (en = '', es = ''): Words => ({ en, es });
