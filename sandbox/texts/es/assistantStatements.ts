import type { ChatStatementTexts } from '../../../src/texts/assistantStatements';

export const chatStatements: ChatStatementTexts = {
  monthlyHealthStatement: 'Resumen de salud mensual',
  label_statementDate: 'Fecha del resumen',
  label_year: 'Año',
  label_month: 'Mes',
  label_choose: 'Elija',
  chooseMonth: 'Elija un año y un mes.',
};
