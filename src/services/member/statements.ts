import { eachGiven, eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import { type RangeRequest, rangeOf } from './documents';

const { get, post } = operationsOf('member');

export interface HealthStatementsRequest extends RangeRequest {
  planYear?: string[] | null;
  sortType?: string;
  sortOrder?: string;
}

export interface HealthStatements extends Envelope<{ guid: string; date: string }[]> {
  totalNoOfHealthStatements: number;
}

/** Each generation of screens identifies the statement differently. */
export interface HealthStatementPdfRequest {
  guiId?: string;
  guid?: string;
  statementType?: string | null;
}

const listFields = {
  ...eachGiven<HealthStatementsRequest>('', 'planYear', 'sortType', 'sortOrder'),
  range: rangeOf,
};

/** Health statements, and the 1095-B statements for the member's taxes. */
export const statementOperations = {
  getHealthStatements: post<HealthStatementsRequest, HealthStatements>(
    '/documents/healthStatementsList?{tx}',
    listFields,
  ),
  getYearlyHealthStatements: post<HealthStatementsRequest & { statementType: string }, HealthStatements>(
    '/documents/healthStatementsList?{tx}&statementType={statementType}',
    listFields,
  ),
  getHealthStatementsPdf: post<HealthStatementPdfRequest, Envelope<{ byteStream: string }>>(
    '/documents/healthStatementPdf?{tx}',
    'request',
  ),
  getAllTaxStatements: post<Record<string, unknown>, Envelope<{ formId: string; taxYear: string }[]>>(
    '/documents/taxStatements?{tx}',
    'request',
  ),
  /** Despite its name, this requests a paper copy. */
  getTaxStatementsList: post<{ taxYear: string; formId: string; consumerId?: string }, unknown>(
    '/documents/taxStatementByMail?{tx}',
    eachSent('taxYear', 'formId', 'consumerId'),
  ),
  getTaxStatementStatus: post<{ consumerId?: string }, unknown>(
    '/documents/taxStatementStatus?{tx}',
    eachSent('consumerId'),
  ),
  getTaxStatementsDetailById: get<{ taxStatementId: string }, Envelope<{ pdf: string }>>(
    '/documents/taxStatements/{taxStatementId}?{tx}',
  ),
} satisfies Record<string, Operation>;
