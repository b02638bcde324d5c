import type { MessageTopic } from '@/services/member/compose';
import type { ConversationRecord, StoredFile, ThreadDetails } from '@/services/member/messages';

/** A conversation with the fields that its thread repeats in another spelling. */
export type HeldConversation = ConversationRecord & Pick<ThreadDetails, 'taskid' | 'tasktypeid' | 'caseid'>;

/** The message that is being written, and what it looked like when the member began. */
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
  /** What is answered, or the draft that is written on. */
  defaultMessageDetails: null as HeldConversation | null,
  defaultComposeMessageData: null as string | null,
  defaultComposeSubjectData: null as string | null,
  /** It is on its way, or may have arrived: nobody knows before an answer comes. */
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
  /** A draft as it was left, to be written on. */
  actionReopenDraft: (draft: Partial<Letter>) => draft,
} as const;
