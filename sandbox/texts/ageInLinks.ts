import { phones } from '../../src/texts/phones';

/** Where the planning center leads, in every language. */
export const ageInStartLinks = {
  shopPlansLink: 'https://example.com/medicare/plans',
  signUpLink: 'https://example.com/medicare/sign-up',
  CallNumber: phones.advisors.number,
  ttyNumber: phones.tty.number,
};
