import type { With } from './fill';
/** New accounts, and accepting an invitation to act for a member. */
export interface RegistrationTexts {
  enterAllInfo: string;
  invitationTitle: string;
  /** With the member's name in place of "[name]". */
  invitationLead: With<'name'>;
  memberNumber: string;
  memberNumberHint: string;
  accept: string;
  notNow: string;
  linkFailed: string;
}
