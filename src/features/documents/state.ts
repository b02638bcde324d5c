import { documentOperations } from '@/services/member/documents';
import type { Call } from '@/slices/call';
import { flow } from '@/slices/flowMiddleware';
import { growsBy } from '@/slices/growsBy';
import { makeSlice } from '@/slices/makeSlice';
import { listCalls } from './calls/listCalls';
import { taxCalls } from './calls/taxCalls';
import { CHOICES_BY_MAIL, type ChoicesByMail } from './mail/choicesByMail';

export const documentCalls = {
  ...listCalls,
  ...taxCalls,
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
  requestEoc: {
    request: 'eocRequest',
    success: 'eocSuccess',
    failure: 'eocFailure',
    keys: ['eocFetching', 'eocSuccess', 'eocError'],
    service: documentOperations.requestEoc,
    writes: 'adds',
  },
  /** Resolved without a request, because the documents available by mail are always the same. */
  getReqDocByMail: {
    request: 'reqDocByMailRequest',
    success: 'reqDocByMailSuccess',
    failure: 'reqDocByMailFailure',
    keys: [null, 'successData', 'error'],
    types: {} as { payload: undefined; result: ChoicesByMail; failure: undefined },
  },
} as const satisfies Record<string, Call>;

/** Plan documents, bills, estimates and tax forms. The device stores only the lists, not the files. */
export const documents = makeSlice(
  'documents',
  {
    saves: [
      'documentsAndFormsListSuccess',
      'documentsAndFormsFilterSuccess',
      'estimatesListSuccess',
      'getBillingStatementsSuccess',
      'getAllTaxStatementsSuccess',
    ],
    state: { modifiedValues: [] as ChoicesByMail['selectDocuments'] },
    calls: documentCalls,
  },
  { actionSelectedDocsByMail: 'modifiedValues' },
);

const { actions } = documents;

flow(actions.reqDocByMailRequest, async (_request, { dispatch }) => {
  dispatch(actions.reqDocByMailSuccess(CHOICES_BY_MAIL));
  dispatch(actions.actionSelectedDocsByMail(CHOICES_BY_MAIL.selectDocuments));
  return undefined;
});

growsBy(actions.asyncDocumentsAndFormsListRequest, actions.actionDocumentsAndFormsListRequest);
growsBy(actions.asyncEstimatesListRequest, actions.actionEstimatesListRequest);
growsBy(actions.asyncBillingStatementsRequest, actions.getBillingStatementsRequest);
