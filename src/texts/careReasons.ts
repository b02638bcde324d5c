/** Why the care team couldn't be changed, by the back end's reason. */
export interface CareReasonTexts {
  contactError: string;
  inviteMemberMsg: string;
  invalidReq: string;
  memberReqError: string;
  recordNotFound: string;
  eABServices: string;
  descEAB: string;
  invalidReqError: string;
  unableReqError: string;
  providerSame: string;
  providerNotValid: string;
  serviceError: string;
  /** For all other reasons. */
  oppsError: string;
}
