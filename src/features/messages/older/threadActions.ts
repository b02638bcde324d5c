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

/** How a thread came on show: from its folder, as the next or the one before, or from the list beside it. */
export type Way = 'opened' | 'stepped' | 'picked';

/** The back end is told in three ways that a thread is read. */
const READ = {
  opened: ({ message }: MessageThread) => versioned(message.category, changeOf(message, 'null')),
  stepped: ({ message }: MessageThread) => versioned(message.category, changeOf(message, null)),
  picked: ({ message }: MessageThread) => ({
    transactionId: getOnlyTransactionId(),
    updateTaskConversationDetailsList: [changeOf(message, null)],
  }),
} satisfies Record<Way, unknown>;

/** A thread that is shown is read, in its folder too. */
export function readThread(store: Store, thread: MessageThread, way: Way) {
  const { message } = thread;
  store.dispatch(actions.actionMessageReadStatusRequest(READ[way](thread)));
  if (message.read !== false) return;
  const read = threadsIn(store).map(other =>
    isSame(other, thread) ? { message: { ...other.message, read: true } } : other,
  );
  store.dispatch(actions.updateTotalMessages(read));
}

/** The thread that is on show has grown. */
export function lookAgain(store: Store) {
  const { messageDetailsRequest } = messages.read(store.getState());
  if (messageDetailsRequest) store.dispatch(actions.actionMessageDetailsRequest(messageDetailsRequest));
}

/** What asks for a thread to be deleted. */
export function removalOf({ message }: MessageThread) {
  const change = { ...changeOf(message, 'true'), taskId: message.taskId };
  return versioned(message.category, change);
}
