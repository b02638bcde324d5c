import { phones } from '../../../../src/texts/phones';
import type { UserIdTexts } from '../../../../src/texts/registration/userId';

const { number } = phones.memberServices;

export const userId: UserIdTexts = {
  findUserId: 'Find your user ID',
  findUserIdNote: 'Answer two questions, and we’ll show it to you.',
  forCaregivers: 'I’m a caregiver without a card',
  findCaregiver: 'Find a caregiver’s user ID',
  findCaregiverNote: 'For people who help a member and don’t have a member ID of their own.',
  lastFour: 'Last four digits of your Social Security number',
  lastFourNote: 'We only compare them. They are not kept on this device.',
  lastFourMissing: 'Write the last four digits.',

  userIdIs: 'Here is your user ID',
  userIdFilledIn: 'Write it down. On the next page it is filled in already.',
  noAccountTitle: 'You have no account yet',
  noAccount: 'We found your plan, but no user ID. You can make one now.',
  notFoundTitle: 'We didn’t find you',
  notFound: `Compare what you typed with your ID card, or call us at ${number}.`,
  delegateNotFound: `Compare what you typed with your invitation, or call us at ${number}.`,
  checkAgain: 'Check it again',
};
