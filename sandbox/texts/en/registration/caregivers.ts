import { phones } from '../../../../src/texts/phones';
import type { CaregiverTexts } from '../../../../src/texts/registration/caregivers';

const { number } = phones.memberServices;

export const caregivers: CaregiverTexts = {
  whoRegisters: 'Who is the account for?',
  asMember: 'For me, a member',
  asMemberNote: 'I have a plan and a member ID.',
  asCaregiver: 'For me, a caregiver',
  asCaregiverNote: 'I help a member who invited me.',

  invitation: 'Invitation',
  welcomeTitle: 'You were invited to help',
  welcomeNote: 'The welcome ID is in the email or letter with your invitation.',
  welcomeId: 'Welcome ID',
  welcomeIdShort: 'A welcome ID has at least 6 characters.',
  welcomeIdUnknown: 'We can’t find this welcome ID. Compare it with your invitation.',
  invitationLostTitle: 'Without an invitation, the account shows you no plan',
  invitationLost: `Ask the member whom you help to send it again: in their app, under “Caregivers”. Or call us at ${number}.`,
  withoutInvitation: 'I was invited, and go on without the ID',
  noInvitation: 'I can’t find my invitation',
  invitationExpiredTitle: 'Your invitation has expired',
  invitationExpired:
    'Ask the member who invited you to send it again. They’ll find it in the app, under “Care team”.',

  caregiverNote: 'This is about you, not about the member you help.',
  caregiverNotFound: `Compare what you typed with your documents, or call us at ${number}.`,

  whomYouHelp: 'Who you help',
  whoInvited: 'Who invited you?',
  whoInvitedNote: 'The member ID is on their ID card.',
  memberEmail: 'The member’s email address',
  isGuardian: 'I am the member’s guardian',
  notInvitedTitle: 'We found no such invitation',
  notInvited: `Compare what you typed with the member’s ID card, or call us at ${number}.`,
};
