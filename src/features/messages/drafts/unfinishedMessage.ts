import type { MessageTopic } from '@/services/member/compose';
import { messages } from '../state';

const isSame = (one: unknown, other: unknown) => (one ?? null) === (other ?? null);
const isChosen = (value: unknown) => Boolean(value) && value !== 'Select';
const nameOf = (topic: MessageTopic | null) => topic?.gnInkeTskTypeName;

/** Whether leaving the page would lose something that the member has written or chosen. */
export function hasUnfinishedMessage(root: object): boolean {
  const letter = messages.read(root);
  const isUnchanged =
    isSame(letter.defaultMember, letter.selectedMember) &&
    (!isChosen(letter.selectedPlan) || isSame(letter.defaultPlan, letter.selectedPlan)) &&
    (!isChosen(letter.selectedTopic) || isSame(nameOf(letter.defaultTopic), nameOf(letter.selectedTopic))) &&
    isSame(letter.defaultClaimNumber, letter.selectedClaimNumber) &&
    letter.defaultSavedAttachments.length === letter.savedAttachments.length &&
    (letter.composeMessageData === '' ||
      isSame(letter.defaultComposeMessageData, letter.composeMessageData)) &&
    (letter.composeSubjectData === '' || isSame(letter.defaultComposeSubjectData, letter.composeSubjectData));
  return !isUnchanged;
}
