import type { ContentItem } from '../../../src/services/member/content';
import type { Language } from '../../../src/services/member/session';
import type { Plan } from '../../members/plans';

/** The reader's plan and language. */
export interface Reader {
  plan: Plan;
  language: Language;
  /** Returns the text in the reader's language. */
  say: (en: string, es: string) => string;
}

/** The pages of the tour, by their IDs. */
export type TourWords = Readonly<Record<string, (reader: Reader) => ContentItem[]>>;
