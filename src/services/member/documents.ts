import { eachGiven, eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccessRight } from './configuration';
import type { Page } from './page';

const { post } = operationsOf('member');

/** Positions of the first and last record wanted. */
export interface RangeRequest {
  start?: number;
  end?: number;
}

export const rangeOf = ({ start, end }: RangeRequest) => [start, end];

export interface DocumentListRequest extends RangeRequest {
  docType?: string[];
  sortOrder?: string;
  search?: string;
  language?: string[];
  dateRange?: string[];
}

export interface DocumentEntry {
  docId: string;
  title: string;
  service?: string;
  language?: string;
  displayPaymentBanner?: boolean;
}

interface EstimatesListRequest extends RangeRequest {
  docType?: string;
  sortOrder?: string;
}

interface DocumentFile {
  /** Base64 text. */
  pdfData?: string;
  /** "html" for a page instead of a PDF. */
  docType?: string;
}

interface DocumentsInit {
  rules: { billingStatements?: AccessRight; estimates?: AccessRight };
}

export const documentOperations = {
  getInit: post<Record<string, unknown> | undefined, DocumentsInit>('/documents/init?{tx}', 'request'),
  getDocumentFormsList: post<DocumentListRequest, Page<DocumentEntry> & { totalCount: number }>(
    '/documents/documentsAndFormsList?{tx}',
    {
      ...eachGiven<DocumentListRequest>(null, 'docType', 'sortOrder'),
      range: rangeOf,
      ...eachGiven<DocumentListRequest>(null, 'search', 'language', 'dateRange'),
    },
  ),
  getDocumentFormsFilter: post<Record<string, never>, Envelope<{ docType: string[]; language: string[] }>>(
    '/documents/documentsAndFormsFilter?{tx}',
    'request',
  ),
  getDocumentFormsDetail: post<{ docId: string }, Envelope<DocumentFile>>(
    '/documents/documentsAndFormsDetail?{tx}',
    eachSent('docId'),
  ),
  getEstimatesList: post<EstimatesListRequest, Envelope<Record<string, unknown>[]> & { totalCount: number }>(
    '/documents/estimates?{tx}',
    { ...eachGiven<EstimatesListRequest>(null, 'docType', 'sortOrder'), range: rangeOf },
  ),
  getBillingStatements: post<{ dateRange: string[] }, Page<DocumentEntry>>(
    '/documents/billingStatements?{tx}',
    eachSent('dateRange'),
  ),
  /** Requests the evidence of coverage by mail. */
  requestEoc: post<Record<string, unknown>, unknown>('/documents/evidenceOfCoverage?{tx}', 'request'),
} satisfies Record<string, Operation>;
