import type { With } from './fill';
/** Choosing the plan, or the person to act for. */
export interface InterstitialTexts {
  title: string;
  titleOne: string;
  /** "[name]" is the signed-in member. */
  lead: With<'name'>;
  ownPlansHeader: string;
  delegateHeader: string;
  healthPlan: string;
  dentalPlan: string;
  healthAndDentalPlan: string;
  pharmacyPlan: string;
  otherPlan: string;
  memberId: With<'id'>;
  since: With<'date'>;
  starts: With<'date'>;
  ended: With<'date'>;
  opensOnWeb: string;
  invitation: string;
  invitationMessage: string;
  acceptInvitation: string;
  /** "[name]" is the person who sent the invitation. */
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
  /** "[plan]" is the plan that is open. */
  stay: With<'plan'>;
  chooseAnother: string;
  signOut: string;
  logoutAlert: string;
  yes: string;
  no: string;
}
