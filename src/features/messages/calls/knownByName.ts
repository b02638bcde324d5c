import type { MessageThread } from '@/services/member/mail';

// Names that the plan's other software uses, though no page of this app does. Add nothing new here.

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
