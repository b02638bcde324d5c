/*
 * Labels the year and month choice for a monthly health statement, with a prompt for both.
 */
import type { ChatStatementTexts } from '../../../src/texts/assistantStatements';

export const chatStatements: ChatStatementTexts = {
  monthlyHealthStatement: 'Monthly health statement',
  label_statementDate: 'Statement date',
  label_year: 'Year',
  label_month: 'Month',
  label_choose: 'Choose',
  chooseMonth: 'Please choose a year and a month.',
};
