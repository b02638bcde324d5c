import type { Language } from '../../src/services/member/session';
import { words } from '../care/table';
import { type Answer, type Asking, link, say } from './speech';

export interface Topic {
  /** How members ask for it, in either language. */
  asked: string;
  answer: (asking: Asking) => Answer;
}

/** An answer in both languages. */
export const told = (en: string, es: string) => {
  const text = words(en, es);
  return ({ language }: { language: Language }): Answer => [say(text[language])];
};

/** The same with a page to open: its words stand where the text says 001. */
export const leadsTo =
  (target: string, en: [text: string, page: string], es: [text: string, page: string], hasTerms = false) =>
  ({ language }: { language: Language }): Answer => {
    const [text, page] = { en, es }[language];
    return [say(text, { links: [link(1, page, target, hasTerms)] })];
  };
