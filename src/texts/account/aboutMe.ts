/*
 * Types the texts for questions about a person's background, languages and social security number,
 * with variants that carry a name when somebody else is meant. The language names form a closed
 * record, so every key needs a text.
 */
import type { With } from '../fill';

/** What the plan asks about the member as a person. Nobody has to answer. */
export interface AboutMeTexts {
  whyWeAsk: string;
  /** For somebody else on the plan. */
  aboutSomebody: With<'name'>;
  whyWeAskAbout: With<'name'>;
  spokenWith: With<'name'>;
  writtenTo: With<'name'>;
  ethnicity: string;
  race: string;
  education: string;
  disability: string;
  noDisability: string;
  preferNotToProivide: string;
  countryOfOrigin: string;
  countryMissing: string;
  editAnswer: string;
  giveAnswer: string;
  notAnswered: string;
  saveAnswer: string;
  answerSaved: string;
  /**
   * A refusal and an unknown end have separate texts, because after the latter the answer may have
   * been saved all the same.
   */
  answerRefused: string;
  answerUnknown: string;
  answerMissing: string;
  onlyTwoRaces: string;
  declinedAlready: string;
  socialSecurity: string;
  ssnNote: string;
  ssn: string;
  ssnAgain: string;
  /**
   * The spouse's number has its own pair of labels for typing it twice.
   */
  ssnOfSpouse: string;
  ssnOfSpouseAgain: string;
  ssnInvalid: string;
  ssnNotAlike: string;
  ssnAlike: string;
  compareSsn: string;
  languageNote: string;
  spoken: string;
  written: string;
  /** By the plan's names for the languages. */
  contactLanguages: Readonly<
    Record<
      | 'ARABIC'
      | 'CHINESE'
      | 'CORSICAN'
      | 'CREE'
      | 'ENGLISH'
      | 'FRENCH'
      | 'GERMAN'
      | 'GREEK'
      | 'GUJARATI'
      | 'HAITIAN'
      | 'HINDI'
      | 'ITALIAN'
      | 'JAPANESE'
      | 'KOREAN'
      | 'POLISH'
      | 'PORTUGUESE'
      | 'RUSSIAN'
      | 'SPANISH'
      | 'TAGALOG'
      | 'URDU'
      | 'VIETNAMESE'
      | 'OTHER'
      | 'PREFER NOT TO SAY',
      string
    >
  >;
}
