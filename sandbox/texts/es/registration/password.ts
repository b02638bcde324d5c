import type { PasswordTexts } from '../../../../src/texts/registration/password';

export const password: PasswordTexts = {
  passwordChangeOptIn: '¿Quiere conservar la contraseña anterior?',
};
