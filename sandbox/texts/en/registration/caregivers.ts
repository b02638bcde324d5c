import type { CaregiverTexts } from '../../../../src/texts/registration/caregivers';

export const caregivers: CaregiverTexts = {
  whoRegisters: 'Who is the account for?',
  asMember: 'For me, a member',
  asMemberNote: 'I have a plan and a member ID.',
  asCaregiver: 'For a caregiver',
  asCaregiverNote: 'I help a member who has invited me.',
};
