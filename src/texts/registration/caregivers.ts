/** New accounts of people who help a member, and the choice between the two kinds. */
export interface CaregiverTexts {
  whoRegisters: string;
  asMember: string;
  asMemberNote: string;
  asCaregiver: string;
  asCaregiverNote: string;
}
