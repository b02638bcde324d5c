import type { MessageTopic } from '@/services/member/compose';
import type { StoredFile } from '@/services/member/messages';
import type { HeldConversation } from '../calls/compose';
import { messages } from '../state';
import { personIn } from './outgoing';

/** The member's unfinished message. */
export interface Written {
  subject: string | null;
  message: string | null;
  files: readonly StoredFile[];
  topic: MessageTopic | null;
  plan: string | null;
  claimNumber: string | null;
  /** The first and last name. */
  member: string | null;
}

export function getWritten(root: object): Written {
  const held = messages.read(root);
  return {
    subject: held.composeSubjectData,
    message: held.composeMessageData,
    files: held.savedAttachments,
    topic: held.selectedTopic,
    plan: held.selectedPlan,
    claimNumber: held.selectedClaimNumber,
    member: held.selectedMember,
  };
}

/** Restores a draft on the page for writing it. */
export const reopenDraft = (draft: HeldConversation) => {
  const topic = {
    gnInkeBusinessId: draft.topicid ?? '',
    gnInkeTskTypeName: draft.topic ?? '',
    reasonCd: 'MWS9',
  };
  const files = draft.attachmentsdata ?? [];
  const member = personIn(draft) || null;
  const { plantype = null, claimnumber = null, message = null, subject = null } = draft;
  return messages.actions.actionReopenDraft({
    defaultMessageDetails: draft,
    selectedPlan: plantype,
    defaultPlan: plantype,
    selectedClaimNumber: claimnumber,
    defaultClaimNumber: claimnumber,
    selectedMember: member,
    defaultMember: member,
    selectedTopic: topic,
    defaultTopic: topic,
    composeMessageData: message,
    defaultComposeMessageData: message,
    composeSubjectData: subject,
    defaultComposeSubjectData: subject,
    savedAttachments: files,
    defaultSavedAttachments: files,
    comingFromDraftFlow: true,
  });
};
