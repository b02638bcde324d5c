import type { With } from '../fill';
/** Accepting an invitation to act for a member. */
export interface InvitationTexts {
  enterAllInfo: string;
  invitationTitle: string;
  /** "[name]" is the member. */
  invitationLead: With<'name'>;
  memberNumber: string;
  memberNumberHint: string;
  accept: string;
  notNow: string;
  linkFailed: string;
}
