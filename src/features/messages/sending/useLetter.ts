import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { isAnythingUnsent } from '@/navigation/unsent';
import type { Draft, MessageOutcome } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import type { Creator } from '@/slices/actions';
import { closeDraft } from '../drafts/draftActions';
import { isDone } from '../drafts/outgoing';
import { hasUnfinishedMessage } from '../drafts/unfinishedMessage';
import { useDraftKeeping } from '../drafts/useDraftKeeping';
import { getLetter } from '../drafts/written';
import type { Letter } from '../slice/compose';
import { messages } from '../state';
import { useToFolders } from '../useToFolders';

interface LetterToSend<Payload> {
  creator: Creator<Payload, MessageOutcome>;
  /** What is written now. */
  toDraft: () => Draft;
  /** The draft that it was until now. */
  edited?: ConversationRecord;
}

/**
 * Sends a letter once. One that fails is kept among the drafts; where that fails too, or the back end does not want it
 * as it is, it stays on the page.
 */
export function useLetter<Payload>({ creator, toDraft, edited }: LetterToSend<Payload>) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const toFolders = useToFolders();
  const isWritten = useSelector(hasUnfinishedMessage);
  const { save, keep, title } = useDraftKeeping(toDraft);
  /** As it was sent: who has left may be writing another one. */
  const sent = useRef<{ draft: Draft; letter: Letter }>(undefined);
  const saveSent = () => save(sent.current?.draft);
  const tell = (message: string) => showAlert({ message });
  const clear = () => store.dispatch(messages.actions.actionClearCompose());

  const tellSent = async () => {
    tell(texts.messageSent);
    // It is sent, whatever becomes of its draft.
    if (edited?.draftid && (await closeDraft(store, edited)) === false) tell(texts.draftLeft);
  };
  const leave = () => {
    sending.mayLeave();
    toFolders();
    clear();
  };
  const sending = useSending(creator, {
    isWritten,
    accepts: isDone,
    words: { sent: texts.messageSent, refused: texts.notSent, unknown: texts.sendingUnknown },
    keeping: {
      title,
      keep: (): Promise<boolean> => keep(sending.state === 'unknown' ? texts.perhapsSent : undefined),
    },
    onLeave: clear,
    succeeded: () => {
      leave();
      void tellSent();
    },
    failed: async (failure, end) => {
      if (end === 'unknown') return;
      store.dispatch(messages.actions.actionChangeComposeFlow(null));
      if (!failure || !(await saveSent())) return;
      leave();
      tell(texts.keptAsDraft);
    },
    left: async end => {
      if (end === 'sent') return tellSent();
      const isKept = await saveSent();
      // The folders try again to save it.
      if (isKept === false && sent.current && !isAnythingUnsent())
        store.dispatch(
          messages.actions.actionPutBack({
            ...sent.current.letter,
            changeComposeFlow: end === 'unknown' ? 'sending' : null,
          }),
        );
      tell(isKept ? (end === 'refused' ? texts.keptAsDraft : texts.perhapsSent) : texts.sentNorKept);
    },
  });
  return {
    ...sending,
    send(payload: Payload) {
      if (sending.isResting) return;
      sent.current = { draft: toDraft(), letter: getLetter(store.getState()) };
      store.dispatch(messages.actions.actionChangeComposeFlow('sending'));
      return sending.send(payload);
    },
  };
}
