import type { ContentItem } from '../../../src/services/member/content';
import type { Language } from '../../../src/services/member/session';
import type { Plan } from '../../members/plans';

/** Who reads it, and in which language. */
export interface Reader {
  plan: Plan;
  language: Language;
  /** The words in the reader's language. */
  say: (en: string, es: string) => string;
}

/** The pages of the tour by their ids. */
export type TourWords = Readonly<Record<string, (reader: Reader) => ContentItem[]>>;
