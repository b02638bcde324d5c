import type { ConversationRecord } from '@/services/member/messages';
import { ask } from '@/slices/flowMiddleware';
import { ARCHIVE, INBOX, isUnread, keyOf, updateOf, withReadMark } from '../conversations';
import { listIn, type Store } from '../openFolder';
import { messages } from '../state';

const { actions } = messages;

/** For conversations whose read mark is being saved: the back end's value, and the one that the member sees. */
const underWay = new Map<string, { isRead: boolean; isShownRead: boolean; newest: object }>();

/** Marks a conversation immediately in all places, and undoes this if the change is refused. */
export async function markConversation(store: Store, record: ConversationRecord, isRead: boolean) {
  const key = keyOf(record);
  const own = {};
  const wasRead = !isUnread(record);
  const held = underWay.get(key) ?? { isRead: wasRead, isShownRead: wasRead, newest: own };
  held.newest = own;
  underWay.set(key, held);
  const mark = (value: boolean) => {
    store.dispatch(actions.actionSavedConversations(withReadMark(listIn(store), record, value)));
    const { unreadCountProp, selectedIndexProp } = messages.read(store.getState());
    const count = (unreadCountProp ?? 0) + Number(held.isShownRead) - Number(value);
    held.isShownRead = value;
    if (selectedIndexProp !== ARCHIVE) store.dispatch(actions.actionUnreadCountProp(Math.max(0, count)));
  };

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

/** Updates the number of unread conversations. If the back end doesn't return it, those in the list are counted. */
export async function countUnread(store: Store) {
  const { ended } = await ask(
    store,
    actions.actionReadUnreadCountRequest({ inbox: true, unreadCount: true }),
  );
  const { readUnreadCountSuccess, selectedIndexProp } = messages.read(store.getState());
  const told = ended === 'succeeded' ? readUnreadCountSuccess?.data?.unreadCount : undefined;
  // While a mark is being saved, the answer may be outdated.
  if (ended === 'void' || underWay.size) return;
  if (Number.isInteger(told)) store.dispatch(actions.actionUnreadCountProp(told ?? 0));
  else if (selectedIndexProp === INBOX)
    store.dispatch(
      actions.actionUnreadCountProp(listIn(store).filter(({ message }) => isUnread(message)).length),
    );
}
