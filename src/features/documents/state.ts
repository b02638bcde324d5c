import { getDocumentFormsList } from '@/services/byRoute/documents';
import { documentOperations } from '@/services/member/documents';
import { statementOperations } from '@/services/member/statements';
import type { AnswerOf } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { CHOICES_BY_MAIL, type ChoicesByMail } from './mail/choicesByMail';

type Kinds = AnswerOf<typeof documentOperations.getDocumentFormsFilter>;

export const documentCalls = {
  getInit: {
    request: 'getInitRequest',
    success: 'getInitSuccess',
    failure: 'getInitFailure',
    keys: ['getInitFetching', 'getInitSuccess', 'getInitFailure', 'getInitRequest'],
    service: documentOperations.getInit,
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
    service: documentOperations.getDocumentFormsFilter,
    gives: ({ data }: ServiceResponse<Kinds>) => ({
      ...data?.data,
      docType: (data?.data?.docType ?? []).map(kind => ({ value: kind, label: kind })),
    }),
  },
  getDocumentFormsDetail: {
    request: 'actionDocumentsAndFormsDetailRequest',
    success: 'actionDocumentsAndFormsDetailSuccess',
    failure: 'actionDocumentsAndFormsDetailFailure',
    keys: [
      'documentsAndFormsDetailFetching',
      null,
      'documentsAndFormsDetailError',
      'documentsAndFormsDetailRequest',
    ],
    service: documentOperations.getDocumentFormsDetail,
  },
  getEstimatesDetail: {
    request: 'actionEstimatesDetailRequest',
    success: 'actionEstimatesDetailSuccess',
    failure: 'actionEstimatesDetailFailure',
    keys: ['estimatesDetailFetching', null, 'estimatesDetailError', 'estimatesDetailRequest'],
    service: documentOperations.getDocumentFormsDetail,
  },
  getEstimatesList: {
    request: 'actionEstimatesListRequest',
    success: 'actionEstimatesListSuccess',
    failure: 'actionEstimatesListFailure',
    keys: ['estimatesListFetching', 'estimatesListSuccess', 'estimatesListError', 'estimatesListRequest'],
    service: documentOperations.getEstimatesList,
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
    service: documentOperations.getBillingStatements,
  },
  requestEoc: {
    request: 'eocRequest',
    success: 'eocSuccess',
    failure: 'eocFailure',
    keys: ['eocFetching', 'eocSuccess', 'eocError'],
    service: documentOperations.requestEoc,
    writes: true,
  },
  /** What can be had by mail is always the same, so nobody is asked. */
  getReqDocByMail: {
    request: 'reqDocByMailRequest',
    success: 'reqDocByMailSuccess',
    failure: 'reqDocByMailFailure',
    keys: [null, 'successData', 'error'],
    types: {} as { payload: undefined; result: ChoicesByMail; failure: undefined },
  },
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
    writes: true,
  },
  getTaxStatementStatus: {
    request: 'getTaxStatementStatusRequest',
    success: 'getTaxStatementStatusSuccess',
    failure: 'getTaxStatementStatusFailure',
    keys: ['getTaxStatementStatusFetching', 'getTaxStatementStatusSuccess', 'getTaxStatementStatusError'],
    service: statementOperations.getTaxStatementStatus,
  },
} as const satisfies Record<string, Call>;

/** Plan documents, bills, estimates and tax forms. Files stay out of it, and nothing is kept on the device. */
export const documents = makeSlice(
  'documents',
  { state: { modifiedValues: [] as ChoicesByMail['selectDocuments'] }, calls: documentCalls },
  { actionSelectedDocsByMail: 'modifiedValues' },
);

flow(documents.actions.reqDocByMailRequest, async (_request, { dispatch }) => {
  dispatch(documents.actions.reqDocByMailSuccess(CHOICES_BY_MAIL));
  dispatch(documents.actions.actionSelectedDocsByMail(CHOICES_BY_MAIL.selectDocuments));
  return undefined;
});
