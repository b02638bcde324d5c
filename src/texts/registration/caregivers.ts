/** New accounts for people who help a member, and the choice between the two types of account. */
export interface CaregiverTexts {
  whoRegisters: string;
  asMember: string;
  asMemberNote: string;
  asCaregiver: string;
  asCaregiverNote: string;

  invitation: string;
  welcomeTitle: string;
  welcomeNote: string;
  welcomeId: string;
  welcomeIdShort: string;
  welcomeIdUnknown: string;
  noInvitation: string;
  invitationLostTitle: string;
  invitationLost: string;
  withoutInvitation: string;
  invitationExpiredTitle: string;
  invitationExpired: string;

  caregiverNote: string;
  caregiverNotFound: string;

  whomYouHelp: string;
  whoInvited: string;
  whoInvitedNote: string;
  memberEmail: string;
  isGuardian: string;
  notInvitedTitle: string;
  notInvited: string;
}
