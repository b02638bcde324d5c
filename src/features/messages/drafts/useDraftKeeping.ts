import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { placeOfLetter } from '@/member/unsavedDraft';
import { sendEvent } from '@/services/analytics';
import type { Draft } from '@/services/member/compose';
import { getOnlyTransactionId } from '@/services/transaction';
import { useReport } from '../useReport';
import { saveDraft } from './draftActions';
import { dropCopy, keepCopy, leaveCopy } from './interrupted';
import { tellKept } from './tellKept';

/** Saves the current text as a draft and tells the member. For `useUnsent` and `useSending`. */
export function useDraftKeeping(toDraft: () => Draft) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const report = useReport();
  /** Belongs to the plan that the letter goes to, even if another one is opened later. */
  const [place] = useState(() => placeOfLetter(store.getState()));
  const lastTry = useRef({ text: '', transactionId: '', mayHaveArrived: false });

  const forget = () => void dropCopy(store, place, lastTry.current.transactionId);
  /**
   * Stores a copy on the device, in case the session ends. If the draft hasn't changed since the last attempt, it keeps
   * its transaction id, so that it can't be saved twice, and the information that it may already have been sent.
   */
  const hold = (mayHaveArrived?: boolean, draft = toDraft()) => {
    const text = JSON.stringify(draft);
    const same = lastTry.current.text === text ? lastTry.current : undefined;
    lastTry.current = {
      text,
      transactionId: same?.transactionId ?? getOnlyTransactionId(),
      mayHaveArrived: mayHaveArrived ?? same?.mayHaveArrived ?? false,
    };
    const { text: _text, ...copy } = lastTry.current;
    keepCopy(store, place, { draft, ...copy });
    return draft;
  };
  const save = async (draft = toDraft(), mayHaveArrived = false) => {
    hold(mayHaveArrived, draft);
    const isKept = await saveDraft(store, draft, lastTry.current.transactionId);
    if (isKept) forget();
    return isKept;
  };
  const keep = async (mayHaveArrived = false) => {
    const { draftid, editdraftmode, plantype, topic, attachmentsdata } = toDraft();
    if (editdraftmode === 'compose') report('SAVE_AS_DRAFT', 'COMPOSE');
    if (editdraftmode === 'compose' && !draftid)
      sendEvent('msg_save', {
        msg_plan: plantype,
        msg_topic: topic,
        msg_attachments: attachmentsdata?.length,
      });
    const isKept = await save(toDraft(), mayHaveArrived);
    const words = mayHaveArrived ? texts.perhapsSent : texts.draftSaved;
    if (isKept !== undefined) showAlert({ message: isKept ? words : texts.draftNotSaved });
    return Boolean(isKept);
  };
  return {
    hold,
    save,
    /** Called when the letter has been sent or discarded. */
    forget,
    /** For a letter that wasn't sent, after its writer has left the page: saves it as a draft and tells them. */
    async settle(draft: Draft, end: 'refused' | 'unknown') {
      const isElsewhere = place !== placeOfLetter(store.getState());
      if (isElsewhere) hold(true, draft);
      const isKept = !isElsewhere && (await save(draft, end === 'unknown'));
      if (isKept) return tellKept(store, end === 'refused' ? 'keptAsDraft' : 'perhapsSent');
      // The letter's own plan tries again the next time its folders open.
      leaveCopy(lastTry.current.transactionId);
      // The writer has signed out in the meantime, and nobody else must see this.
      if (isKept === undefined) return;
      showAlert({ message: isElsewhere ? texts.waitsInItsPlan : texts.sentNorKept });
    },
    keep,
    title: texts.saveDraft,
  };
}
