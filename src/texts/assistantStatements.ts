/** Health statements in the conversation. */
export interface ChatStatementTexts {
  monthlyHealthStatement: string;
  label_statementDate: string;
  label_year: string;
  label_month: string;
  label_choose: string;
  chooseMonth: string;
}
