/** The choice of the plan, or of the person to act for. */
export interface InterstitialTexts {
  title: string;
  titleOne: string;
  /** With the signed-in member's name in place of "[name]". */
  lead: string;
  ownPlansHeader: string;
  delegateHeader: string;
  healthPlan: string;
  dentalPlan: string;
  healthAndDentalPlan: string;
  pharmacyPlan: string;
  otherPlan: string;
  memberId: string;
  /** With the date in place of "[date]". */
  since: string;
  starts: string;
  ended: string;
  opensOnWeb: string;
  invitation: string;
  invitationMessage: string;
  acceptInvitation: string;
  /** With that person's name in place of "[name]". */
  accepted: string;
  relationshipSyncing: string;
  opening: string;
  torvaMessage: string;
  noPlanTitle: string;
  noPlanMessage: string;
  lookAgain: string;
  relationshipSyncHeader: string;
  relationshipSyncMessage: string;
  relationshipSyncCancel: string;
  relationshipSyncOK: string;
  /** With the open plan's name in place of "[plan]". */
  stay: string;
  signOut: string;
  logoutAlert: string;
  yes: string;
  no: string;
}
