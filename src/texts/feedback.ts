/*
 * Declares only types, so nothing here runs. Each language has to supply all of these texts, and
 * two of them also have to contain a placeholder, which `fill` replaces before the text is shown.
 */
import type { With } from './fill';

/** What members tell the plan about a provider's data, or about the app. */
export interface FeedbackTexts {
  header: string;
  providerTitle: With<'name'>;
  anyProvider: string;
  wrongDetails: string;
  providerDetails: string;
  addressWrong: string;
  phoneWrong: string;
  specialtyWrong: string;
  nameWrong: string;
  hoursWrong: string;
  notThere: string;
  notInNetwork: string;
  noNewPatients: string;
  otherwise: string;
  choose: string;
  chooseDetails: string;

  problemTitle: string;
  radioOption1: string;
  radioOption2: string;
  radioOption3: string;
  /** Asks for the member's own words. */
  radioOption4: string;
  whatElse: string;
  whatElseMissing: string;

  pictureTitle: string;
  pictureNote: string;
  pictureName: string;
  usePicture: string;
  noPicture: string;
  pictureGoesToo: string;
  pictureIsLost: string;

  inYourWords: string;
  answerComes: string;
  send: string;
  notSent: string;
  maybeSent: string;
  sentTitle: string;
  sent: string;
  /**
   * A translation without "[number]" or "{number}" doesn't compile. `fill` inserts the value
   * unchanged: "Number [number]" with 12 becomes "Number 12".
   */
  sentNumber: With<'number'>;
  toMessages: string;
  done: string;
}
