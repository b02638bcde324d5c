import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import type { Draft } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import type { Confirmation } from '@/services/response';
import type { Creator } from '@/slices/actions';
import { closeDraft, isAmongDrafts } from '../drafts/draftActions';
import { tellKept } from '../drafts/tellKept';
import { hasUnfinishedMessage } from '../drafts/unfinishedMessage';
import { useCopy } from '../drafts/useCopy';
import { useDraftKeeping } from '../drafts/useDraftKeeping';
import { messages } from '../state';
import { useToFolders } from '../useToFolders';

interface LetterToSend<Payload> {
  creator: Creator<Payload, Confirmation>;
  /** Returns the current text as a draft. */
  toDraft: () => Draft;
  /** The draft that this letter was started from. */
  edited?: ConversationRecord;
}

/**
 * Sends a letter only once. If that fails, the letter is saved as a draft. If that fails as well, or if the back end
 * refuses the letter, it stays on the page.
 */
export function useLetter<Payload>({ creator, toDraft, edited }: LetterToSend<Payload>) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { cancel } = useTexts('general');
  const toFolders = useToFolders();
  const isWritten = useSelector(hasUnfinishedMessage);
  const drafts = useDraftKeeping(toDraft);
  const isHere = useIsHere();
  /** Another window or device may already have sent the draft, so this is checked first. */
  const [isChecking, setChecking] = useState(false);
  const { save, forget } = drafts;
  /** The letter as it was sent. If the member has left the page, the store may contain another one by now. */
  const sent = useRef<Draft>(undefined);
  const tell = (message: string) => showAlert({ message });
  const emptyPage = () => store.dispatch(messages.actions.actionClearCompose());
  const clear = () => {
    forget();
    emptyPage();
  };

  const tellSent = async () => {
    tell(texts.messageSent);
    // The letter has been sent, even if its draft can't be removed.
    if (edited?.draftid && (await closeDraft(store, edited)) === false) tell(texts.draftLeft);
  };
  const leave = () => {
    sending.mayLeave();
    toFolders();
    clear();
  };
  const sending = useSending(creator, {
    isWritten,
    words: { sent: texts.messageSent, refused: texts.notSent, unknown: texts.sendingUnknown },
    keeping: {
      title: drafts.title,
      keep: (): Promise<boolean> => drafts.keep(sending.state === 'unknown'),
    },
    // If it's still being sent, the copy is kept until the outcome is known.
    onLeave: (): void => {
      if (sending.state === 'sending') emptyPage();
      else clear();
    },
    succeeded: () => {
      leave();
      void tellSent();
    },
    failed: async (end, failure) => {
      if (end === 'unknown') return;
      drafts.hold(false, sent.current);
      store.dispatch(messages.actions.actionChangeComposeFlow(null));
      if (!failure || !(await save(sent.current))) return;
      leave();
      tellKept(store, 'keptAsDraft');
    },
    left: async end => {
      if (end === 'sent') {
        forget();
        return tellSent();
      }
      if (sent.current) await drafts.settle(sent.current, end);
    },
  });
  const send = (payload: Payload) => {
    sent.current = drafts.hold(true);
    store.dispatch(messages.actions.actionChangeComposeFlow('sending'));
    return sending.send(payload);
  };
  const isResting = isChecking || sending.isResting;
  useCopy(drafts, { draft: toDraft(), isWritten, isSent: isResting || sending.state === 'sent' });
  return {
    ...sending,
    state: isChecking ? ('sending' as const) : sending.state,
    isResting,
    async send(payload: Payload) {
      if (isResting) return;
      if (!edited?.draftid) return send(payload);
      setChecking(true);
      const isThere = await isAmongDrafts(store, edited.draftid);
      setChecking(false);
      if (!isHere.current) return;
      if (isThere !== false) return send(payload);
      showAlert({
        message: texts.draftGone,
        buttons: [
          { title: cancel, cancels: true },
          { title: texts.send, onPress: () => void send(payload) },
        ],
      });
    },
  };
}
