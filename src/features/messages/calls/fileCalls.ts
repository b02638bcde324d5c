import { mailOperations } from '@/services/member/mail';
import { messageOperations } from '@/services/member/messages';
import type { Call } from '@/slices/call';
import { quiet, reporting } from './rules';

/**
 * Calls for files that the back end stores. The content is only returned to the caller and never put in the store,
 * which just has the files' details.
 */
export const fileCalls = {
  postFile: {
    request: 'actionGetFileRequest',
    success: 'actionGetFileSuccess',
    failure: 'actionGetFileFailure',
    keys: ['getFileFetching', null, 'getFileFailure', 'getFileRequest'],
    service: messageOperations.postFile,
    ...quiet,
  },
  postFileMetadata: {
    request: 'actionGetFileMetadataRequest',
    success: 'actionGetFileMetadataSuccess',
    failure: 'actionGetFileMetadataFailure',
    keys: ['getFileMetadataFetching', null, 'getFileMetadataFailure', 'getFileMetadataRequest'],
    service: messageOperations.postFileMetadata,
    ...quiet,
  },
  getAttachment: {
    request: 'actionGetAttachmentRequest',
    success: 'actionGetAttachmentSuccess',
    failure: 'actionGetAttachmentFailure',
    keys: ['getAttachmentFetching', null, 'getAttachmentError'],
    service: mailOperations.getAttachment,
    ...reporting,
  },
  getAttachmentFileMetaData: {
    request: 'actionGetMetaDataRequest',
    success: 'actionGetMetadataSuccess',
    failure: 'actionGetMetadataFailure',
    keys: ['getMetadataFetching', null, 'getMetadataError', 'getMetadataRequest'],
    service: mailOperations.getAttachmentFileMetaData,
    ...reporting,
  },
} as const satisfies Record<string, Call>;
