/** Claims and authorizations in the conversation. */
export interface ChatClaimTexts {
  label_claimServices: string;
}
