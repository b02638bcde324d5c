import { placeOfLetter } from '@/member/unsavedDraft';
import type { Draft } from '@/services/member/compose';
import { keepForm } from '@/session/keptForms';
import type { Store } from '../openFolder';
import { messages } from '../state';
import { saveDraft } from './draftActions';
import { draftOf, hasWords } from './drafts';
import { hasUnfinishedMessage } from './unfinishedMessage';
import { getWritten } from './written';

/** The content of a letter that hasn't been sent, saved or deleted. */
export function draftLeft(root: object): Draft | undefined {
  const draft = draftOf(getWritten(root), messages.read(root).defaultMessageDetails);
  return hasWords(draft) && hasUnfinishedMessage(root) ? draft : undefined;
}

/**
 * Only one letter can be written at a time. If there is an unfinished one, because another page covers it or its own
 * page has failed, it is first saved as a draft. Resolves to the result. `taken` means that it couldn't be saved and is
 * still there.
 */
export async function makeRoom(store: Store): Promise<'free' | 'kept' | 'perhapsSent' | 'taken'> {
  const root = store.getState();
  const left = draftLeft(root);
  const { changeComposeFlow } = messages.read(root);
  if (left && !(await saveDraft(store, left))) return 'taken';
  store.dispatch(messages.actions.actionClearCompose());
  if (!left) return 'free';
  // The letter is safe, so its copy isn't needed any more.
  await keepForm(placeOfLetter(root), null, root);
  return changeComposeFlow === 'sending' ? 'perhapsSent' : 'kept';
}
