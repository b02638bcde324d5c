import { placeOfLetter } from '@/member/unsavedDraft';
import type { Draft } from '@/services/member/compose';
import { keepForm } from '@/session/keptForms';
import type { Store } from '../openFolder';
import { messages } from '../state';
import { saveDraft } from './draftActions';
import { draftOf, hasWords } from './drafts';
import { hasUnfinishedMessage } from './unfinishedMessage';
import { getWritten } from './written';

/** What a letter holds that nobody has sent, saved or thrown away. */
export function draftLeft(root: object): Draft | undefined {
  const draft = draftOf(getWritten(root), messages.read(root).defaultMessageDetails);
  return hasWords(draft) && hasUnfinishedMessage(root) ? draft : undefined;
}

/**
 * Only one letter is written at a time. One that is still here, because another page covers it or its own has failed, goes
 * to the drafts first. Resolves to what became of it; `taken`: it could not be saved and is still here.
 */
export async function makeRoom(store: Store): Promise<'free' | 'kept' | 'perhapsSent' | 'taken'> {
  const root = store.getState();
  const left = draftLeft(root);
  const { changeComposeFlow } = messages.read(root);
  if (left && !(await saveDraft(store, left))) return 'taken';
  store.dispatch(messages.actions.actionClearCompose());
  if (!left) return 'free';
  // Nobody has to rescue it a second time.
  await keepForm(placeOfLetter(root), null, root);
  return changeComposeFlow === 'sending' ? 'perhapsSent' : 'kept';
}
