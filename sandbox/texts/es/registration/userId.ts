import type { UserIdTexts } from '../../../../src/texts/registration/userId';

export const userId: UserIdTexts = {
  userIdIs: 'Este es su usuario',
};
