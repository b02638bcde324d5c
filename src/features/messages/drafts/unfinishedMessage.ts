import type { MessageTopic } from '@/services/member/compose';
import type { StoredFile } from '@/services/member/messages';
import { idOf } from '@/services/member/storedFile';
import { messages } from '../state';

const isSame = (one: unknown, other: unknown) => (one ?? null) === (other ?? null);
const isChosen = (value: unknown) => Boolean(value) && value !== 'Select';
const areSame = (some: readonly StoredFile[], others: readonly StoredFile[]) =>
  some.map(idOf).join() === others.map(idOf).join();
const nameOf = (topic: MessageTopic | null) => topic?.gnInkeTskTypeName;

/** Whether leaving the page would lose the member's text or choices. */
export function hasUnfinishedMessage(root: object): boolean {
  const letter = messages.read(root);
  const isUnchanged =
    isSame(letter.defaultMember, letter.selectedMember) &&
    (!isChosen(letter.selectedPlan) || isSame(letter.defaultPlan, letter.selectedPlan)) &&
    (!isChosen(letter.selectedTopic) || isSame(nameOf(letter.defaultTopic), nameOf(letter.selectedTopic))) &&
    isSame(letter.defaultClaimNumber, letter.selectedClaimNumber) &&
    areSame(letter.defaultSavedAttachments, letter.savedAttachments) &&
    (letter.composeMessageData === '' ||
      isSame(letter.defaultComposeMessageData, letter.composeMessageData)) &&
    (letter.composeSubjectData === '' || isSame(letter.defaultComposeSubjectData, letter.composeSubjectData));
  return !isUnchanged;
}
