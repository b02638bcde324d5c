/*
 * Shows one thread as a title, its letters and its files. useThreadQuestion turns the thread into
 * a request, useAnswer runs that through the messages slice, and PageState gets the resulting
 * state together with the way to retry. The title comes from the thread passed in, so it doesn't
 * depend on the answer.
 */
import { Card } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { MessageThread } from '@/services/member/mail';
import { idOf } from '@/services/member/storedFile';
import { olderCalls } from '../../calls/olderCalls';
import { AttachedFile } from '../../files/AttachedFile';
import { Letter } from '../../letters/Letter';
import { messages } from '../../state';
import { useThreadQuestion } from './useThreadQuestion';

interface ThreadLettersProps {
  thread: MessageThread;
  /**
   * When true, the request leaves out the caseid.
   */
  isPicked: boolean;
}

/** The letters of a thread, oldest first, with their attachments. */
export function ThreadLetters({ thread, isPicked }: ThreadLettersProps) {
  const texts = useTexts('messageCenter');
  // Undefined if the message has no conversationId, so useAnswer has to accept a missing question.
  const question = useThreadQuestion(thread, isPicked);
  const { state, answer, retry } = useAnswer(messages, olderCalls.getMessageDetails, question);
  // Both lists are empty until an answer holds them. Without letters, the thread's own message is
  // shown; without files, the card is left out.
  const { messages: letters = [], attachments = [] } = answer?.threadDetails?.thread ?? {};
  const { subject } = thread.message;
  return (
    <>
      <AppText variant="title">{subject || texts.noSubject}</AppText>
      <PageState state={state} onRetry={retry}>
        {letters.length ? (
          [...letters].reverse().map(({ from, createtimestamp, message }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: new letters are only added at the end
            <Letter key={place} letter={{ from, createtimestamp, message }} />
          ))
        ) : (
          <Letter letter={thread.message} />
        )}
        {attachments.length ? (
          <Card>
            <AppText variant="bodyBold">{texts.addedFiles}</AppText>
            {attachments.map(file => (
              <AttachedFile key={idOf(file)} file={file} call={messages.actions.actionGetMetaDataRequest} />
            ))}
          </Card>
        ) : null}
      </PageState>
    </>
  );
}
