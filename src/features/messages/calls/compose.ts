import type { MessageTopic } from '@/services/member/compose';
import type { ConversationRecord, StoredFile, ThreadDetails } from '@/services/member/messages';

/** A conversation with additional fields, which its thread has in another spelling. */
export type HeldConversation = ConversationRecord & Pick<ThreadDetails, 'taskid' | 'tasktypeid' | 'caseid'>;

/** The message that is being written, and its initial state. */
export const NOTHING_WRITTEN = {
  composeMessageData: null as string | null,
  composeSubjectData: null as string | null,
  savedAttachments: [] as readonly StoredFile[],
  selectedTopic: null as MessageTopic | null,
  selectedClaimNumber: null as string | null,
  selectedMember: null as string | null,
  selectedPlan: null as string | null,
  defaultTopic: null as MessageTopic | null,
  defaultPlan: null as string | null,
  defaultMember: null as string | null,
  defaultClaimNumber: null as string | null,
  defaultSavedAttachments: [] as readonly StoredFile[],
  /** The conversation being answered, or the draft being edited. */
  defaultMessageDetails: null as HeldConversation | null,
  defaultComposeMessageData: null as string | null,
  defaultComposeSubjectData: null as string | null,
  /** The message is being sent, or its outcome is unknown. */
  changeComposeFlow: null as 'sending' | null,
  comingFromReplyFlow: false,
  comingFromDraftFlow: false,
};

export type Letter = typeof NOTHING_WRITTEN;

export const composeSetters = {
  actionSelectedTopic: 'selectedTopic',
  actionSelectedPlan: 'selectedPlan',
  actionSelectedMember: 'selectedMember',
  actionSelectedClaimNumber: 'selectedClaimNumber',
  actionComposeMessageRequest: 'composeMessageData',
  actionComposeSubjectRequest: 'composeSubjectData',
  actionSavedAttachments: 'savedAttachments',
  actionDefaultPlan: 'defaultPlan',
  actionDefaultMember: 'defaultMember',
  actionDefaultClaimNumber: 'defaultClaimNumber',
  actionDefaultMessageDetails: 'defaultMessageDetails',
  actionChangeComposeFlow: 'changeComposeFlow',
  actionClearCompose: () => NOTHING_WRITTEN,
  /** Restores a draft for further editing. */
  actionReopenDraft: (draft: Partial<Letter>) => draft,
} as const;
