interface Topic {
  gnInkeTskTypeName?: string;
}

/** What the message centre holds of a message that is being written. */
interface Draft {
  defaultMember?: unknown;
  selectedMember?: unknown;
  defaultPlan?: unknown;
  selectedPlan?: unknown;
  defaultTopic?: Topic | string | null;
  selectedTopic?: Topic | string | null;
  defaultClaimNumber?: unknown;
  selectedClaimNumber?: unknown;
  defaultSavedAttachments?: readonly unknown[] | null;
  savedAttachments?: readonly unknown[] | null;
  defaultComposeMessageData?: string | null;
  composeMessageData?: string | null;
  defaultComposeSubjectData?: string | null;
  composeSubjectData?: string | null;
}

const isSame = (one: unknown, other: unknown) => (one ?? null) === (other ?? null);
const isChosen = (value: unknown) => Boolean(value) && value !== 'Select';
const nameOf = (topic: Draft['selectedTopic']) =>
  typeof topic === 'object' ? topic?.gnInkeTskTypeName : undefined;

/** Whether leaving the page would lose something that the member has written or chosen. */
export function hasUnfinishedMessage({ messages: draft }: { messages?: Draft }): boolean {
  if (!draft) return false;
  const isUnchanged =
    isSame(draft.defaultMember, draft.selectedMember) &&
    (!isChosen(draft.selectedPlan) || isSame(draft.defaultPlan, draft.selectedPlan)) &&
    (!isChosen(draft.selectedTopic) || isSame(nameOf(draft.defaultTopic), nameOf(draft.selectedTopic))) &&
    isSame(draft.defaultClaimNumber, draft.selectedClaimNumber) &&
    (draft.defaultSavedAttachments?.length ?? 0) === (draft.savedAttachments?.length ?? 0) &&
    (draft.composeMessageData === '' || isSame(draft.defaultComposeMessageData, draft.composeMessageData)) &&
    (draft.composeSubjectData === '' || isSame(draft.defaultComposeSubjectData, draft.composeSubjectData));
  return !isUnchanged;
}
