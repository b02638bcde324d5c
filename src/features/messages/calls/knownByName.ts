import type { MessageThread } from '@/services/member/mail';

// Names for code that a plan adds to the app: no page here uses them. Add nothing new here.

export const knownState = {
  selectedMessages: [] as readonly MessageThread[],
  claimNumber: null as string | null,
};

export const knownSetters = {
  actionDefaultTopic: 'defaultTopic',
  actionDefaultSavedAttachments: 'defaultSavedAttachments',
  actionDefaultComposeMessageRequest: 'defaultComposeMessageData',
  actionDefaultComposeSubjectRequest: 'defaultComposeSubjectData',
  actionComingFromReplyFlow: 'comingFromReplyFlow',
  actionComingFromDraftFlow: 'comingFromDraftFlow',
  updateSelectedMessages: 'selectedMessages',
  actionAddClaimNumber: 'claimNumber',
  clearMetaDataError: () => ({ getMetadataError: null }),
  actionSelectedMessageDetails: 'selectedMessageDetails',
  actionDiscardClickStatus: 'discardClickStatus',
} as const;
