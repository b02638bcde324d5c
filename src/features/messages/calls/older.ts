import type { MessageThread } from '@/services/member/mail';

export interface OlderAttachment {
  attachmentId: string;
  fileName: string;
  filesize: number;
  rcvdDttm?: string;
}

/** The state of the older message centre. */
export const olderState = {
  totalMessages: [] as readonly MessageThread[],
  attachmentsList: [] as readonly OlderAttachment[],
  attachmentsSize: 0,
  selectedMailOption: 'Inbox' as 'Inbox' | 'Sent',
  selectedFilterOption: 'Date' as 'Date' | 'Topic',
  saveTopicName: '',
  saveTopicCode: '',
  deepLinkInfo: '' as '' | { doDeepLinking: boolean; page: string; tag: string },
};

export const olderSetters = {
  updateTotalMessages: 'totalMessages',
  updateAttachmentsList: 'attachmentsList',
  updateAttachmentsSize: 'attachmentsSize',
  updateSelectedMailOption: 'selectedMailOption',
  updateSelectedFilterOption: 'selectedFilterOption',
  actionSaveTopicName: 'saveTopicName',
  actionSaveTopicCode: 'saveTopicCode',
  updateDeepLinkInfo: 'deepLinkInfo',
  clearSendMessage: () => ({
    sendMessageSuccess: null,
    sendMessageError: null,
    sendReplyMessageSuccess: null,
    sendReplyMessageError: null,
  }),
  clearDeleteMessage: () => ({ deleteMessageSuccess: null, deleteMessageError: null }),
  clearMessagesParent: () => ({ messagesParentSuccess: null, messagesParentError: null }),
  clearErrorMessages: () => ({ addAttachmentFailure: null, getMetadataError: null }),
} as const;
