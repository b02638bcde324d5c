import type { Draft } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { DRAFTS, FOLDERS, keyOf, withDraft, without } from '../conversations';
import { listIn, type Store } from '../openFolder';
import { messages } from '../state';
import { closedDraft } from './drafts';

const { actionFindDraftRequest, actionSaveDraftRequest, actionSavedConversations, actionUpdateDraftRequest } =
  messages.actions;

async function askToSave(store: Store, draft: Draft, transactionId?: string) {
  const request = draft.draftid ? actionUpdateDraftRequest(draft) : actionSaveDraftRequest(draft);
  const save = () => ask(store, request, { transactionId });
  const outcome = await save();
  // It may be done. Asked again, it isn't there twice.
  return outcome.ended === 'failed' && outcome.isUnanswered ? save() : outcome;
}

const endOf = ({ ended }: Outcome) => (ended === 'void' ? undefined : ended === 'succeeded');

/**
 * Puts a letter among the drafts, also on the list that is open. Resolves to whether it is there, and to nothing once the
 * member has signed out.
 */
export async function saveDraft(store: Store, draft: Draft, transactionId?: string) {
  const outcome = await askToSave(store, draft, transactionId);
  if (outcome.ended === 'succeeded')
    store.dispatch(actionSavedConversations(withDraft(listIn(store), draft)));
  const isRefused = outcome.ended === 'failed' && !outcome.isUnanswered;
  // Sent or thrown away elsewhere: what is written here becomes a draft of its own.
  if (isRefused && draft.draftid && (await isAmongDrafts(store, draft.draftid)) === false)
    return endOf(await askToSave(store, { ...draft, draftid: undefined }, transactionId));
  return endOf(outcome);
}

/** More drafts than anybody has. */
const ALL = [0, 199] as const;

/** Whether a draft is still there: another window or device may have sent it. Nothing where the plan doesn't tell. */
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

/** Takes a draft out of its folder: it was sent, or thrown away. Elsewhere that may have happened already. */
export async function closeDraft(store: Store, draft: ConversationRecord) {
  const isDone = endOf(await askToSave(store, closedDraft(draft)));
  const isGone = isDone === false && (await isAmongDrafts(store, keyOf(draft))) === false;
  if (isDone || isGone) store.dispatch(actionSavedConversations(without(listIn(store), draft)));
  return isGone || isDone;
}
