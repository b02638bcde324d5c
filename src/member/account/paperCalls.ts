/*
 * Ties each request about a member's legal documents, primary care physician and payment method to
 * its success and failure names, the state keys that track it and the service operation that does
 * the work. Most rows are plain data. Those that upload or delete a document also pass their
 * answer to one shared follow-up, which requests the whole list again, so the stored list is
 * replaced by what the back end then holds. The legal setting and payment method rows also write,
 * but start no further request.
 */
import { aboutMemberOperations } from '@/services/member/aboutMember';
import { idCardOperations } from '@/services/member/idCard';
import { paymentOperations } from '@/services/member/payments';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';

/**
 * The rows below need this creator while their table is still being built, so it is made from the
 * type's name. That name has to stay in step with the request name of the list's row.
 */
const getAllLegalDocumentsRequest = creatorOf<object>('GET_ALL_LEGAL_DOCUMENTS_REQUEST');
/**
 * Gives the actions to dispatch next. An answer of {} counts, since it is truthy, and leads to one
 * request for the list; null or undefined gives an empty array, so the stored list stays as it
 * was.
 */
const listAgain = (answer: unknown) => (answer ? [getAllLegalDocumentsRequest({})] : []);

/** Legal documents that say who may act for the member, and what the oldest account page shows with them. */
export const paperCalls = {
  getAllLegalDocumentsInfo: {
    request: 'getAllLegalDocumentsRequest',
    success: 'getAllLegalDocumentsSuccess',
    failure: 'getAllLegalDocumentsFailure',
    keys: [
      'getAllLegalDocumentsFetching',
      'getAllLegalDocumentsSuccess',
      'getAllLegalDocumentsError',
      'getAllLegalDocumentsRequest',
    ],
    service: aboutMemberOperations.getAllLegalDocumentsInfo,
    passes: 'ok+innerData',
  },
  /** Only the page that asked gets a document's content. */
  getLegalDocumentInfo: {
    request: 'getLegalDocumentRequest',
    success: 'getLegalDocumentSuccess',
    failure: 'getLegalDocumentFailure',
    keys: ['getLegalDocumentFetching', null, 'getLegalDocumentError', 'getLegalDocumentRequest'],
    service: aboutMemberOperations.getLegalDocumentInfo,
  },
  uploadLegalDocumentInfo: {
    request: 'uploadLegalDocumentRequest',
    success: 'uploadLegalDocumentSuccess',
    failure: 'uploadLegalDocumentFailure',
    keys: ['uploadLegalDocumentFetching', 'uploadLegalDocumentSuccess', 'uploadLegalDocumentError'],
    service: aboutMemberOperations.uploadLegalDocumentInfo,
    writes: 'adds',
    shownBy: 'getAllLegalDocumentsSuccess',
    after: listAgain,
  },
  deleteLegalDocumentInfo: {
    request: 'deleteLegalDocumentRequest',
    success: 'deleteLegalDocumentSuccess',
    failure: 'deleteLegalDocumentFailure',
    keys: ['deleteLegalDocumentFetching', 'deleteLegalDocumentSuccess', 'deleteLegalDocumentError'],
    service: aboutMemberOperations.deleteLegalDocumentInfo,
    writes: 'sets',
    after: listAgain,
  },
  getLegalSettingUpdate: {
    request: 'changeUpdateLegalSettingRequest',
    success: 'changeUpdateLegalSettingSuccess',
    failure: 'changeUpdateLegalSettingFailure',
    keys: ['updateLegalSettingFetching', 'updateLegalSettingSuccess', 'updateLegalSettingError'],
    service: aboutMemberOperations.getLegalSettingUpdate,
    writes: 'sets',
  },
  getPrimaryCarePhysician: {
    request: 'primaryCarePhysicianRequest',
    success: 'primaryCarePhysicianSuccess',
    failure: 'primaryCarePhysicianFailure',
    keys: [
      'primaryCarePhysicianFetching',
      'primaryCarePhysicianSuccess',
      'primaryCarePhysicianError',
      'primaryCarePhysicianRequest',
    ],
    service: idCardOperations.getHMO,
  },
  getPaymentMethodUpdate: {
    request: 'changeUpdatePaymentMethodRequest',
    success: 'changeUpdatePaymentMethodSuccess',
    failure: 'changeUpdatePaymentMethodFailure',
    keys: ['updatePaymentMethodFetching', 'updatePaymentMethodSuccess', 'updatePaymentMethodError'],
    service: paymentOperations.getPaymentMethodUpdate,
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;
