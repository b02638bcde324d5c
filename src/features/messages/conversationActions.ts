import type { UnknownAction } from '@reduxjs/toolkit';
import type { ConversationRecord } from '@/services/member/messages';
import type { ConversationsRequest } from '@/services/member/session';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import {
  FIRST_RANGE,
  FOLDERS,
  isUnread,
  keyOf,
  nextRange,
  updateOf,
  without,
  withPage,
  withReadMark,
} from './conversations';
import { messages } from './state';

interface Store {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

const { actions } = messages;
const listIn = (store: Store) => messages.read(store.getState()).savedConversations;

interface Wanted {
  /** Continues the list; else its beginning is brought up to date. */
  more?: boolean;
  /** Only conversations with these words. */
  searchText?: string;
}

/** Brings conversations of the folder that is open into the list. */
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
  // The member may be in another folder by now.
  const { conversationsSuccess, conversationsRequest: newest } = messages.read(store.getState());
  if (outcome.ended === 'succeeded' && newest === request) {
    const list = withPage(listIn(store), messagesRange, conversationsSuccess);
    store.dispatch(actions.actionSavedConversations(list));
  }
  return outcome;
}

/** Opens a folder by its index. */
export function openFolder(store: Store, index: number) {
  store.dispatch(actions.actionSelectedIndexProp(index));
  return loadConversations(store);
}

/** What the back end holds of conversations whose mark is on its way. */
const underWay = new Map<string, { isRead: boolean; newest: object }>();

/** Marks a conversation in the list at once, and takes that back when it is refused. */
export async function markConversation(store: Store, record: ConversationRecord, isRead: boolean) {
  const mark = (value: boolean) =>
    store.dispatch(actions.actionSavedConversations(withReadMark(listIn(store), record, value)));
  const key = keyOf(record);
  const own = {};
  const held = underWay.get(key) ?? { isRead: !isUnread(record), newest: own };
  held.newest = own;
  underWay.set(key, held);

  mark(isRead);
  const { ended } = await ask(
    store,
    actions.actionUpdateConversationRequest(updateOf(record, { readIndicator: isRead })),
  );
  if (ended === 'succeeded') held.isRead = isRead;
  if (held.newest !== own) return;
  underWay.delete(key);
  if (ended === 'failed' || ended === 'refused') mark(held.isRead);
}

/** Files a conversation away, or brings it back to where it was. It leaves the list once that is done. */
export async function archiveConversation(store: Store, record: ConversationRecord, isArchived: boolean) {
  const deleteIndicator = isArchived ? 'Yes' : 'No';
  const outcome = await ask(
    store,
    actions.actionArchiveConversationRequest(updateOf(record, { deleteIndicator })),
  );
  if (outcome.ended === 'succeeded')
    store.dispatch(actions.actionSavedConversations(without(listIn(store), record)));
  return outcome;
}
