import type { With } from '../fill';

/** A new password for somebody who has forgotten theirs. */
export interface PasswordTexts {
  whoForgot: string;
  whoForgotNote: string;
  forgotUserIdToo: string;
  noMatchTitle: string;
  noMatch: string;
  noWayToProveTitle: string;
  noWayToProve: string;

  howToProve: string;
  howToProveNote: string;
  codeByEmail: string;
  codeByEmailNote: With<'email'>;
  codeByLetter: string;
  codeByLetterNote: string;
  byQuestions: string;
  byQuestionsNote: string;
  beforeQuestions: string;
  answersMissing: string;
  answersWrong: string;
  sendTheCode: string;
  /** For people who can't use any of the ways above. */
  noneOfThese: string;
  stopProving: string;

  letterTitle: string;
  letterNote: string;
  /** Shown above the sign-in page, after `letterSent`. */
  letterReturn: string;
  codeFromLetter: string;

  newPassword: string;
  savePassword: string;
  notChanged: string;
  maybeChanged: string;
  tryNewPassword: string;
  /** Shown before the new password is abandoned. */
  passwordChangeOptIn: string;
  confirmation: string;
  successDesc: string;
}
