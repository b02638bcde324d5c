import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useAnswer } from '@/module/useAnswer';
import type { ConversationEntry } from '@/services/member/messages';
import { ask } from '@/slices/flowMiddleware';
import { folderCalls } from '../calls/folderCalls';
import { isUnread } from '../conversations';
import { messages } from '../state';
import { markConversation } from './readMarks';
import { useNewLetters } from './useNewLetters';

export interface ShownConversation {
  /** The conversation's entry in the folder's list. */
  entry?: ConversationEntry;
  /** The case's id, if the conversation was opened from a notification. */
  caseId?: string;
  /** The member hasn't opened the conversation themselves, so it stays unread. */
  isPreview?: boolean;
}

const UNKNOWN = { conversationId: '', taskId: '', category: '' };

/**
 * The letters of a conversation, oldest first. New ones from the plan are added while it is open, and marked as read.
 */
export function useConversation({ entry, caseId = '', isPreview = false }: ShownConversation) {
  const store = useStore<object>();
  const known = entry?.message;
  const isDraft = Boolean(known?.draftid);
  const question = known
    ? {
        caseId: known.caseId,
        conversationId: known.conversationId,
        taskId: known.taskId,
        category: known.category,
      }
    : { ...UNKNOWN, caseId };
  const { state, answer, retry } = useAnswer(
    messages,
    folderCalls.getConversationDetails,
    isDraft ? undefined : question,
  );
  const [newest, keepNewest] = useState(answer);
  const look = async () => {
    const outcome = await ask(store, messages.actions.actionGetConversationDetailsRequest(question));
    if (outcome.ended === 'succeeded') keepNewest(outcome.answer);
  };
  useNewLetters(() => {
    if (!isDraft && state === 'shown') void look();
  });

  const data = (newest ?? answer)?.data;
  const found = data?.message ? data : undefined;
  const letters = (found?.threadDetails?.thread?.replies ?? [])
    .flatMap(reply => reply?.message ?? [])
    .reverse();
  const read = useEffectEvent(() => {
    if (found && isUnread(found.message)) void markConversation(store, found.message, true).then(look);
  });
  // Runs only for new letters, so that members can mark the conversation as unread.
  const count = letters.length;
  useEffect(() => {
    if (count && !isPreview) read();
  }, [count, isPreview]);

  if (known && isDraft) {
    const draft = { from: 'Member', message: known.message, attachments: known.attachmentsdata };
    return { state: 'shown', retry, entry, letters: [draft] } as const;
  }
  const isMissing = state === 'shown' && !found;
  return {
    state: isMissing ? 'failed' : state,
    retry,
    entry: found ?? entry,
    letters,
  } as const;
}
