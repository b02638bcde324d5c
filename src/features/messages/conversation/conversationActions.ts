import type { ConversationRecord } from '@/services/member/messages';
import type { ConversationsRequest } from '@/services/member/session';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { FIRST_RANGE, FOLDERS, isUnread, nextRange, updateOf, withPage } from '../conversations';
import { listIn, type Store } from '../openFolder';
import { messages } from '../state';
import { countUnread } from './readMarks';

const { actions } = messages;

interface Wanted {
  /** Loads the next page. By default, the first page is updated. */
  more?: boolean;
  /** Only loads conversations that contain this text. */
  searchText?: string;
}

/** Loads conversations from the open folder into the list. */
export async function loadConversations(store: Store, { more, searchText }: Wanted = {}): Promise<Outcome> {
  const { selectedIndexProp, conversationsRequest } = messages.read(store.getState());
  const folder = FOLDERS[selectedIndexProp] ?? FOLDERS[0];
  const isOtherList =
    conversationsRequest?.convMode !== folder.convMode ||
    (conversationsRequest.searchText ?? '') !== (searchText ?? '');
  if (isOtherList) store.dispatch(actions.actionSavedConversations([]));

  const messagesRange = more ? nextRange(listIn(store)) : FIRST_RANGE;
  const request: ConversationsRequest = {
    ...folder,
    messagesRange,
    isPreviewPaneDataRequired: false,
    isConversationsAccumulated: true,
    isCallFromDashboard: false,
    searchText: searchText || undefined,
  };
  store.dispatch(actions.actionMessagesRange(messagesRange));
  const outcome = await ask(store, actions.actionGetConversationsRequest(request));
  // The member may have opened another folder in the meantime.
  const { conversationsSuccess, conversationsRequest: newest } = messages.read(store.getState());
  if (outcome.ended === 'succeeded' && newest === request) {
    const list = withPage(listIn(store), messagesRange, conversationsSuccess);
    store.dispatch(actions.actionSavedConversations(list));
    if (!more && !searchText) void countUnread(store);
  }
  return outcome;
}

/** Opens a folder by its index. */
export function openFolder(store: Store, index: number) {
  store.dispatch(actions.actionSelectedIndexProp(index));
  return loadConversations(store);
}

/** Archives a conversation, or moves it back. It leaves the list once that has succeeded. */
export async function archiveConversation(store: Store, record: ConversationRecord, isArchived: boolean) {
  const update = updateOf(record, { deleteIndicator: isArchived ? 'Yes' : 'No' });
  const file = () => ask(store, actions.actionArchiveConversationRequest(update));
  let outcome = await file();
  // The change may already have been made. Repeating it does no harm.
  if (outcome.ended === 'failed' && outcome.isUnanswered) outcome = await file();
  if (outcome.ended === 'succeeded') {
    store.dispatch(actions.conversationLeft(record));
    if (isUnread(record)) void countUnread(store);
  }
  return outcome;
}
