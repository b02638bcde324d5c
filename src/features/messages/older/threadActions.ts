import type { MessageThread } from '@/services/member/mail';
import { getOnlyTransactionId } from '@/services/transaction';
import type { Store } from '../openFolder';
import { messages } from '../state';

const { actions } = messages;

export const isSame = (one: MessageThread, other: MessageThread) =>
  one.message.messageid === other.message.messageid;

const changeOf = (
  { caseId = '', conversationId = '' }: MessageThread['message'],
  deleteIndicator: string | null,
) => ({
  caseId,
  conversationID: conversationId,
  deleteIndicator,
  readIndicator: 'true',
});

const versioned = (category: string | undefined, change: object & ReturnType<typeof changeOf>) => ({
  mcMessageData: {
    category,
    transactionId: getOnlyTransactionId(),
    updateTaskConversationDetailsList: [change],
  },
  version: 'V1' as const,
});

export const threadsIn = (store: Store) => messages.read(store.getState()).totalMessages;

/**
 * How a thread was opened: from its folder, with the buttons for the next and previous one, or from the list next to
 * it.
 */
export type Way = 'opened' | 'stepped' | 'picked';

/** The request that marks a thread as read, which differs in these three cases. */
const READ = {
  opened: ({ message }: MessageThread) => versioned(message.category, changeOf(message, 'null')),
  stepped: ({ message }: MessageThread) => versioned(message.category, changeOf(message, null)),
  picked: ({ message }: MessageThread) => ({
    transactionId: getOnlyTransactionId(),
    updateTaskConversationDetailsList: [changeOf(message, null)],
  }),
} satisfies Record<Way, unknown>;

/** Marks a thread as read when it is shown, both in the back end and in its folder. */
export function readThread(store: Store, thread: MessageThread, way: Way) {
  const { message } = thread;
  store.dispatch(actions.actionMessageReadStatusRequest(READ[way](thread)));
  if (message.read !== false) return;
  const read = threadsIn(store).map(other =>
    isSame(other, thread) ? { message: { ...other.message, read: true } } : other,
  );
  store.dispatch(actions.updateTotalMessages(read));
}

/** Reloads the open thread, because it has a new letter. */
export function lookAgain(store: Store) {
  const { messageDetailsRequest } = messages.read(store.getState());
  if (messageDetailsRequest) store.dispatch(actions.actionMessageDetailsRequest(messageDetailsRequest));
}

/** The request to delete a thread. */
export function removalOf({ message }: MessageThread) {
  const change = { ...changeOf(message, 'true'), taskId: message.taskId };
  return versioned(message.category, change);
}
