import type { ChatStatementTexts } from '../../../src/texts/assistantStatements';

export const chatStatements: ChatStatementTexts = {
  monthlyHealthStatement: 'Estado de salud mensual',
  label_statementDate: 'Fecha del estado',
};
