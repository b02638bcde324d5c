/** Claims and authorizations in the conversation. */
export interface ChatClaimTexts {
  label_claimServices: string;
  label_billed: string;
  label_planPaid: string;
  label_youMayOwe: string;
  label_wholeClaim: string;
  label_received: string;
  label_serviceDate: string;
}
