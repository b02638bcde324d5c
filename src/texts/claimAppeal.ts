/** The appeal that a member writes in the app. */
export interface ClaimAppealTexts {
  /** The plan hasn't told whether it takes appeals here. */
  appealRulesMissing: string;
  appealDate: string;
  claimServiceDate: string;
  /** Whose claim it is. */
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
  /** The boxes below open another page. */
  paperlessNote: string;
  paperlessPhone: string;
  paperlessEmail: string;

  sendAppeal: string;
  /** The claim's number follows at once. */
  appealSubmittedMsg: string;
  /** No answer came. */
  appealUnknown: string;
  /** To whoever has left before that was known. */
  backToAppeal: string;
  appealLastDay: string;
  appealNotSent: string;
  appealNotSentMessage: string;
  /** After the session had ended. */
  addFilesAgain: string;
  appealedBefore: string;
}
