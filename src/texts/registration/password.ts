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
  answersWrong: string;
  sendTheCode: string;
  /** For those who can use none of the ways above. */
  noneOfThese: string;
  stopProving: string;

  letterTitle: string;
  letterNote: string;
  /** Stands over the sign-in. */
  letterReturn: string;
  codeFromLetter: string;

  newPassword: string;
  savePassword: string;
  notChanged: string;
  maybeChanged: string;
  tryNewPassword: string;
  /** Asks before the new password is given up. */
  passwordChangeOptIn: string;
  confirmation: string;
  successDesc: string;
}
