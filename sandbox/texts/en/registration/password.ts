import type { PasswordTexts } from '../../../../src/texts/registration/password';

export const password: PasswordTexts = {
  passwordChangeOptIn: 'Keep your old password?',
};
