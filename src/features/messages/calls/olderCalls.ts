/*
 * Describes the requests of the older message centre as plain data: action names, state keys, the
 * service function and, where needed, checks on the answer. Loading a folder does more than the
 * others: `threadsIn` reduces the raw answer to usable threads, which `passes` judges and `gives`
 * hands on, and `before` takes the same shape that `gives` returns. Each entry ends with
 * `reporting`, so failures are treated alike; a field added there would override one of the same
 * name above it.
 */
import { listState } from '@/module/listState';
import { chatOperations } from '@/services/member/chat';
import { type MessageThread, mailOperations } from '@/services/member/mail';
import type { ServiceResponse } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { reporting } from './rules';

/**
 * Both the list and the contents of each thread may be absent, so code should read them through
 * `threadsIn`. A thread without a message is dropped, and its position still counts: with ids
 * missing, `[{ message }, {}, { message }]` gives the ids "0" and "2". Fields of a thread other
 * than `message` aren't kept.
 */
interface Folder {
  threads?: readonly Partial<MessageThread>[];
}

/** The threads that have content. If a message has no id, its case's id is used. */
const threadsIn = ({ data }: ServiceResponse<Folder>) =>
  (data?.threads ?? []).flatMap(({ message }, place): MessageThread[] =>
    message
      ? [{ message: { ...message, messageid: message.messageid ?? message.caseId ?? `${place}` } }]
      : [],
  );

/**
 * The payload is the list of threads itself, not a number.
 */
const updateTotalMessages = creatorOf<readonly MessageThread[]>('UPDATE_TOTAL_MESSAGES');

/** Calls of the older message centre, which loads whole folders. */
export const olderCalls = {
  getMessagesParent: {
    request: 'actionMessagesParentRequest',
    success: 'actionMessagesParentSuccess',
    failure: 'actionMessagesParentFailure',
    keys: ['messagesParentFetching', 'messagesParentSuccess', 'messagesParentError'],
    service: mailOperations.getMessagesParent,
    // `listState` gets the raw list as well as the filtered one, because the filtered list alone
    // can't show whether threads were dropped.
    passes: (response: ServiceResponse<Folder>) =>
      response.ok && listState('shown', response.data?.threads, threadsIn(response)) !== 'failed',
    // Without data this gives an empty list, never undefined.
    gives: (response: ServiceResponse<Folder>) => ({ threads: threadsIn(response) }),
    // An empty list leads to no action, so an empty folder doesn't overwrite the threads sent
    // earlier.
    before: ({ threads }: { threads: readonly MessageThread[] }) =>
      threads.length ? [updateTotalMessages(threads)] : [],
    ...reporting,
  },
  getMessageDetails: {
    request: 'actionMessageDetailsRequest',
    success: 'actionMessageDetailsSuccess',
    failure: 'actionMessageDetailsFailure',
    keys: ['messageDetailsFetching', 'messageDetailsSuccess', 'messageDetailsError', 'messageDetailsRequest'],
    service: mailOperations.getMessageDetails,
    ...reporting,
  },
  deleteMessage: {
    request: 'actionDeleteMessageRequest',
    success: 'actionDeleteMessageSuccess',
    failure: 'actionDeleteMessageFailure',
    keys: ['deleteMessageFetching', 'deleteMessageSuccess', 'deleteMessageError'],
    service: mailOperations.deleteMessage,
    writes: 'sets',
    ...reporting,
  },
  putMessageReadStatus: {
    request: 'actionMessageReadStatusRequest',
    success: 'actionMessageReadStatusSuccess',
    failure: 'actionMessageReadStatusFailure',
    keys: [null, 'readStatusSuccess', 'readStatusFailure', 'readStatusRequest'],
    service: mailOperations.putMessageStatus,
    sideBySide: true,
    ...reporting,
  },
  getCaseId: {
    request: 'actionGetCaseIdRequest',
    success: 'actionGetCaseIdSuccess',
    failure: 'actionGetCaseIdFailure',
    keys: ['getCaseIdFetching', 'getCaseIdSuccess', 'getCaseIdError', 'getCaseIdRequest'],
    service: mailOperations.getCaseId,
    ...reporting,
  },
  replyMessage: {
    request: 'actionSendReplyMessageRequest',
    success: 'actionSendReplyMessageSuccess',
    failure: 'actionSendReplyMessageFailure',
    keys: ['sendReplyMessageFetching', 'sendReplyMessageSuccess', 'sendReplyMessageError'],
    service: mailOperations.replyMessage,
    passes: 'ok+confirmed',
    writes: 'adds',
    shownBy: 'actionMessageDetailsSuccess',
    ...reporting,
  },
  chatBotApi: {
    request: 'actionChatBotApiRequest',
    success: 'actionChatBotApiSuccess',
    failure: 'actionChatBotApiFailure',
    keys: ['chatBotApiFetching', 'chatBotApiSuccess', 'chatBotApiError'],
    service: chatOperations.chatBotApi,
    ...reporting,
  },
} as const satisfies Record<string, Call>;
