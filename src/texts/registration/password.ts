/** A new password for somebody who has forgotten theirs. */
export interface PasswordTexts {
  passwordChangeOptIn: string;
}
