/** The appeal that a member writes in the app. */
export interface ClaimAppealTexts {
  /** The plan hasn't said whether it accepts appeals here. */
  appealRulesMissing: string;
  appealDate: string;
  claimServiceDate: string;
  /** The person whose claim it is. */
  claimPatient: string;
  conditionsDiagnosis: string;
  appealReason: string;
  appealReasonHint: string;
  appealReasonMissing: string;

  attachment: string;
  attachmentDesc: string;
  takePhoto: string;
  attachPhoto: string;
  attachFile: string;

  goPaperless: string;
  /** The checkboxes below open another page. */
  paperlessNote: string;
  paperlessPhone: string;
  paperlessEmail: string;

  sendAppeal: string;
  /** Followed by the claim's number. */
  appealSubmittedMsg: string;
  /** No response arrived. */
  appealUnknown: string;
  /** For members who left the page before that was known. */
  backToAppeal: string;
  appealLastDay: string;
  appealNotSent: string;
  appealNotSentMessage: string;
  /** Shown after the session has ended. */
  addFilesAgain: string;
  appealedBefore: string;
}
