/** The ID card in the conversation, and files saved there. */
export interface ChatCardTexts {
  healthStatement: string;
  healthStatementDesc: string;
  downloadPermission: string;
  downloadPermissionMsg: string;
  askMeLater: string;
  ok: string;
}
