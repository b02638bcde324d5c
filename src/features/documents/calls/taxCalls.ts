import { statementOperations } from '@/services/member/statements';
import type { Call } from '@/slices/call';

export const taxCalls = {
  getAllTaxStatements: {
    request: 'getAllTaxStatementsRequest',
    success: 'getAllTaxStatementsSuccess',
    failure: 'getAllTaxStatementsFailure',
    keys: [
      'getAllTaxStatementsFetching',
      'getAllTaxStatementsSuccess',
      'getAllTaxStatementsError',
      'getAllTaxStatementsRequest',
    ],
    service: statementOperations.getAllTaxStatements,
  },
  getTaxStatementsDetailById: {
    request: 'getTaxStatementsDetailByIdRequest',
    success: 'getTaxStatementsDetailByIdSuccess',
    failure: 'getTaxStatementsDetailByIdFailure',
    keys: ['getTaxStatementsDetailByIdFetching', null, 'getTaxStatementsDetailByIdError'],
    service: statementOperations.getTaxStatementsDetailById,
  },
  /** Orders a paper copy. */
  getTaxStatementsList: {
    request: 'getTaxStatementsListRequest',
    success: 'getTaxStatementsListSuccess',
    failure: 'getTaxStatementsListFailure',
    keys: ['getTaxStatementsListFetching', 'getTaxStatementsListSuccess', 'getTaxStatementsListError'],
    service: statementOperations.getTaxStatementsList,
    writes: 'adds',
  },
  getTaxStatementStatus: {
    request: 'getTaxStatementStatusRequest',
    success: 'getTaxStatementStatusSuccess',
    failure: 'getTaxStatementStatusFailure',
    keys: ['getTaxStatementStatusFetching', 'getTaxStatementStatusSuccess', 'getTaxStatementStatusError'],
    service: statementOperations.getTaxStatementStatus,
  },
} as const satisfies Record<string, Call>;
