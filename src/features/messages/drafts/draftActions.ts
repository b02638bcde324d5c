import type { Draft } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import { ask } from '@/slices/flowMiddleware';
import { without } from '../conversations';
import { listIn, type Store } from '../openFolder';
import { messages } from '../state';
import { closedDraft, draftOf } from './drafts';
import { hasUnfinishedMessage } from './unfinishedMessage';
import { getWritten } from './written';

const { actionClearCompose, actionSaveDraftRequest, actionSavedConversations, actionUpdateDraftRequest } =
  messages.actions;

/** Puts a letter among the drafts. Resolves to whether it is there, and to nothing once the member has signed out. */
export async function saveDraft(store: Store, draft: Draft, transactionId?: string) {
  const request = draft.draftid ? actionUpdateDraftRequest(draft) : actionSaveDraftRequest(draft);
  const outcome = await ask(store, request, { transactionId });
  return outcome.ended === 'void' ? undefined : outcome.ended === 'succeeded';
}

/** Takes a draft out of its folder: it was sent, or thrown away. */
export async function closeDraft(store: Store, draft: ConversationRecord) {
  const isClosed = await saveDraft(store, closedDraft(draft));
  if (isClosed) store.dispatch(actionSavedConversations(without(listIn(store), draft)));
  return isClosed;
}

/** What a letter holds that nobody has sent, saved or thrown away. */
export function draftLeft(root: object): Draft | undefined {
  const written = getWritten(root);
  const hasWords = written.message?.trim() || written.subject?.trim() || written.files.length;
  if (!hasWords || !hasUnfinishedMessage(root)) return undefined;
  return draftOf(written, messages.read(root).defaultMessageDetails);
}

/**
 * Only one letter is written at a time. One that is still here, because the phone closed the app or because another
 * page covers it, goes to the drafts first. Resolves to what became of it; `taken`: it could not be saved and is still here.
 */
export async function makeRoom(store: Store): Promise<'free' | 'kept' | 'perhapsSent' | 'taken'> {
  const left = draftLeft(store.getState());
  const { changeComposeFlow } = messages.read(store.getState());
  if (left && !(await saveDraft(store, left))) return 'taken';
  store.dispatch(actionClearCompose());
  if (!left) return 'free';
  return changeComposeFlow === 'sending' ? 'perhapsSent' : 'kept';
}
