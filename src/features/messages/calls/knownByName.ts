import type { MessageThread } from '@/services/member/mail';

// What other software of the plan knows by name, while no page of this app uses it. Nothing new belongs here.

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
