import { documentOperations } from '@/services/member/documents';
import { statementOperations } from '@/services/member/statements';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

export const statementCalls = {
  getDocumentInit: {
    request: 'documentInitRequest',
    success: 'documentInitSuccess',
    failure: 'documentInitFailure',
    keys: ['documentInitFetching', 'documentInitSuccess', 'documentInitError', 'documentInitRequest'],
    service: documentOperations.getInit,
  },
  getHealthStatements: {
    request: 'actionHealthStatementsRequest',
    success: 'actionHealthStatementsSuccess',
    failure: 'actionHealthStatementsFailure',
    keys: [
      'healthStatementsFetching',
      'healthStatementsSuccess',
      'healthStatementsError',
      'healthStatementsRequest',
    ],
    service: statementOperations.getHealthStatements,
  },
  getYearlyHealthStatements: {
    request: 'actionYearlyHealthStatementsRequest',
    success: 'actionYearlyHealthStatementsSuccess',
    failure: 'actionYearlyHealthStatementsFailure',
    keys: [
      'yearlyHealthStatementsFetching',
      'yearlyHealthStatementsSuccess',
      'yearlyHealthStatementsError',
      'yearlyHealthStatementsRequest',
    ],
    service: statementOperations.getYearlyHealthStatements,
  },
  getHealthStatementsPdf: {
    request: 'actionHealthStatementsPdfRequest',
    success: 'actionHealthStatementsPdfSuccess',
    failure: 'actionHealthStatementsPdfFailure',
    keys: ['healthStatementsPdfFetching', null, 'healthStatementsPdfError', 'healthStatementsPdfRequest'],
    service: statementOperations.getHealthStatementsPdf,
  },
} as const satisfies Record<string, Call>;

/** What was billed and paid, by month and by year. */
export const healthStatements = makeSlice('healthStatements', { state: {}, calls: statementCalls }, {});
