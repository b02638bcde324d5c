import type { With } from './fill';
/** The choice of the plan, or of the person to act for. */
export interface InterstitialTexts {
  title: string;
  titleOne: string;
  /** With the signed-in member's name in place of "[name]". */
  lead: With<'name'>;
  ownPlansHeader: string;
  delegateHeader: string;
  healthPlan: string;
  dentalPlan: string;
  healthAndDentalPlan: string;
  pharmacyPlan: string;
  otherPlan: string;
  memberId: With<'id'>;
  /** With the date in place of "[date]". */
  since: With<'date'>;
  starts: With<'date'>;
  ended: With<'date'>;
  opensOnWeb: string;
  invitation: string;
  invitationMessage: string;
  acceptInvitation: string;
  /** With that person's name in place of "[name]". */
  accepted: With<'name'>;
  relationshipSyncing: string;
  opening: string;
  torvaMessage: string;
  noPlanTitle: string;
  noPlanMessage: string;
  noInvitationTitle: string;
  noInvitationMessage: string;
  lookAgain: string;
  relationshipSyncHeader: string;
  relationshipSyncMessage: string;
  relationshipSyncCancel: string;
  relationshipSyncOK: string;
  /** With the open plan's name in place of "[plan]". */
  stay: With<'plan'>;
  chooseAnother: string;
  signOut: string;
  logoutAlert: string;
  yes: string;
  no: string;
}
