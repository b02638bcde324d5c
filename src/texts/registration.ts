/** New accounts, and accepting an invitation to act for a member. */
export interface RegistrationTexts {
  enterAllInfo: string;
  invitationTitle: string;
  /** With the member's name in place of "[name]". */
  invitationLead: string;
  memberNumber: string;
  memberNumberHint: string;
  accept: string;
  notNow: string;
  linkFailed: string;
}
