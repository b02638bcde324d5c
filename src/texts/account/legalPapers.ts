/** Papers that say who may act for the member. */
export interface LegalPaperTexts {
  uploadDoc: string;
}
