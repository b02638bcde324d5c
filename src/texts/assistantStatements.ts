/** Health statements in the conversation. */
export interface ChatStatementTexts {
  monthlyHealthStatement: string;
  label_statementDate: string;
}
