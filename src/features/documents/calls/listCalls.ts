import { getDocumentFormsList } from '@/services/byRoute/documents';
import { documentOperations } from '@/services/member/documents';
import type { AnswerOf, Operation, RequestOf } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import type { Call, StandardFailure } from '@/slices/call';

const { getInit, getDocumentFormsFilter, getEstimatesList, getBillingStatements } = documentOperations;

type Kinds = AnswerOf<typeof getDocumentFormsFilter>;
type More<List extends Operation> = {
  payload: RequestOf<List>;
  result: AnswerOf<List>;
  failure: StandardFailure;
};

/** Each list has two requests: one to load it, and one for more rows, during which the current rows stay visible. */
export const listCalls = {
  getInit: {
    request: 'getInitRequest',
    success: 'getInitSuccess',
    failure: 'getInitFailure',
    keys: ['getInitFetching', 'getInitSuccess', 'getInitFailure', 'getInitRequest'],
    service: getInit,
  },
  getDocumentFormsList: {
    request: 'actionDocumentsAndFormsListRequest',
    success: 'actionDocumentsAndFormsListSuccess',
    failure: 'actionDocumentsAndFormsListFailure',
    keys: [
      'documentsAndFormsListFetching',
      'documentsAndFormsListSuccess',
      'documentsAndFormsListError',
      'documentsAndFormsListRequest',
    ],
    service: getDocumentFormsList,
  },
  getMoreDocuments: {
    request: 'asyncDocumentsAndFormsListRequest',
    success: 'actionDocumentsAndFormsListSuccess',
    failure: 'actionDocumentsAndFormsListFailure',
    keys: [
      'asyncFetchingValue',
      'documentsAndFormsListSuccess',
      'documentsAndFormsListError',
      'documentsAndFormsListRequest',
    ],
    types: {} as More<typeof documentOperations.getDocumentFormsList>,
  },
  getDocumentFormsFilter: {
    request: 'actionDocumentsAndFormsFilterRequest',
    success: 'actionDocumentsAndFormsFilterSuccess',
    failure: 'actionDocumentsAndFormsFilterFailure',
    keys: [
      'documentsAndFormsFilterFetching',
      'documentsAndFormsFilterSuccess',
      'documentsAndFormsFilterError',
      'documentsAndFormsFilterRequest',
    ],
    service: getDocumentFormsFilter,
    gives: ({ data }: ServiceResponse<Kinds>) => ({
      ...data?.data,
      docType: (data?.data?.docType ?? []).map(kind => ({ value: kind, label: kind })),
    }),
  },
  getEstimatesList: {
    request: 'actionEstimatesListRequest',
    success: 'actionEstimatesListSuccess',
    failure: 'actionEstimatesListFailure',
    keys: ['estimatesListFetching', 'estimatesListSuccess', 'estimatesListError', 'estimatesListRequest'],
    service: getEstimatesList,
  },
  getMoreEstimates: {
    request: 'asyncEstimatesListRequest',
    success: 'actionEstimatesListSuccess',
    failure: 'actionEstimatesListFailure',
    keys: [
      'asyncEstimatesFetchingValue',
      'estimatesListSuccess',
      'estimatesListError',
      'estimatesListRequest',
    ],
    types: {} as More<typeof getEstimatesList>,
  },
  getBillingStatements: {
    request: 'getBillingStatementsRequest',
    success: 'getBillingStatementsSuccess',
    failure: 'getBillingStatementsFailure',
    keys: [
      'getBillingStatementsFetching',
      'getBillingStatementsSuccess',
      'billingStatementsError',
      'getBillingStatementsRequest',
    ],
    service: getBillingStatements,
  },
  getMoreBillingStatements: {
    request: 'asyncBillingStatementsRequest',
    success: 'getBillingStatementsSuccess',
    failure: 'getBillingStatementsFailure',
    keys: [
      'asyncBillingStatementsFetching',
      'getBillingStatementsSuccess',
      'billingStatementsError',
      'getBillingStatementsRequest',
    ],
    types: {} as More<typeof getBillingStatements>,
  },
} as const satisfies Record<string, Call>;
