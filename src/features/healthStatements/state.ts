import { documentOperations } from '@/services/member/documents';
import {
  type HealthStatements,
  type HealthStatementsRequest,
  statementOperations,
} from '@/services/member/statements';
import type { Call, StandardFailure } from '@/slices/call';
import { growsBy } from '@/slices/growsBy';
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
  getMoreHealthStatements: {
    request: 'asyncHealthStatementsRequest',
    success: 'actionHealthStatementsSuccess',
    failure: 'actionHealthStatementsFailure',
    keys: [
      'asyncFetchingValue',
      'healthStatementsSuccess',
      'healthStatementsError',
      'healthStatementsRequest',
    ],
    types: {} as { payload: HealthStatementsRequest; result: HealthStatements; failure: StandardFailure },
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

/** Statements of what was billed and paid, by month and year. */
export const healthStatements = makeSlice('healthStatements', { state: {}, calls: statementCalls }, {});

const { actions } = healthStatements;
growsBy(actions.asyncHealthStatementsRequest, actions.actionHealthStatementsRequest);
