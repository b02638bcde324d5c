import type { Draft } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { DRAFTS, FOLDERS, keyOf, withDraft } from '../conversations';
import { listIn, type Store } from '../openFolder';
import { messages } from '../state';
import { closedDraft } from './drafts';

const {
  actionFindDraftRequest,
  actionSaveDraftRequest,
  actionSavedConversations,
  actionUpdateDraftRequest,
  conversationLeft,
} = messages.actions;

async function askToSave(store: Store, draft: Draft, transactionId?: string) {
  const request = draft.draftid ? actionUpdateDraftRequest(draft) : actionSaveDraftRequest(draft);
  const save = () => ask(store, request, { transactionId });
  const outcome = await save();
  // The draft may already have been saved. Repeating the request doesn't create a second one.
  return outcome.ended === 'failed' && outcome.isUnanswered ? save() : outcome;
}

const endOf = ({ ended }: Outcome) => (ended === 'void' ? undefined : ended === 'succeeded');

/**
 * Saves a letter as a draft, and updates the open list. Resolves to whether that worked, or to undefined if the member
 * has signed out.
 */
export async function saveDraft(store: Store, draft: Draft, transactionId?: string) {
  const outcome = await askToSave(store, draft, transactionId);
  if (outcome.ended === 'succeeded')
    store.dispatch(actionSavedConversations(withDraft(listIn(store), draft)));
  const isRefused = outcome.ended === 'failed' && !outcome.isUnanswered;
  // The draft has been sent or deleted elsewhere, so the text is saved as a new draft.
  if (isRefused && draft.draftid && (await isAmongDrafts(store, draft.draftid)) === false)
    return endOf(await askToSave(store, { ...draft, draftid: undefined }, transactionId));
  return endOf(outcome);
}

/** More drafts than any member has. */
const ALL = [0, 199] as const;

/** Whether a draft still exists. Another window or device may have sent it. Undefined if that can't be found out. */
export async function isAmongDrafts(store: Store, draftId: string): Promise<boolean | undefined> {
  const drafts = {
    ...FOLDERS[DRAFTS],
    messagesRange: ALL,
    isPreviewPaneDataRequired: false,
    isConversationsAccumulated: true,
    isCallFromDashboard: false,
  };
  const outcome = await ask(store, actionFindDraftRequest(drafts));
  if (outcome.ended !== 'succeeded') return undefined;
  const { conversations = [], totalListCount } = outcome.answer ?? {};
  const isThere = conversations.some(({ message }) => message && keyOf(message) === draftId);
  return isThere || (Number(totalListCount) <= conversations.length ? false : undefined);
}

/** Removes a draft that has been sent or deleted. This may already have happened on another device. */
export async function closeDraft(store: Store, draft: ConversationRecord) {
  const isDone = endOf(await askToSave(store, closedDraft(draft)));
  const isGone = isDone === false && (await isAmongDrafts(store, keyOf(draft))) === false;
  if (isDone || isGone) store.dispatch(conversationLeft(draft));
  return isGone || isDone;
}
