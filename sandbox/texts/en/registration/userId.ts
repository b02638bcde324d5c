import type { UserIdTexts } from '../../../../src/texts/registration/userId';

export const userId: UserIdTexts = {
  userIdIs: 'Here is your user ID',
};
