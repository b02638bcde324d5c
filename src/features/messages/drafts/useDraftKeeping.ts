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

/** Saves what is written among the drafts, and says so. For `useUnsent` and `useSending`. */
export function useDraftKeeping(toDraft: () => Draft) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const report = useReport();
  /** Of the plan that the letter goes to, whichever is open later. */
  const [place] = useState(() => placeOfLetter(store.getState()));
  const lastTry = useRef({ text: '', transactionId: '', mayHaveArrived: false });

  const forget = () => void dropCopy(store, place, lastTry.current.transactionId);
  /**
   * Keeps a copy on the device, whatever becomes of the session meanwhile. The answer to the last try may have been lost:
   * the same draft is not there twice, and may have arrived until somebody knows better.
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
    /** Once the letter is sent or given up. */
    forget,
    /** What was not sent, and its writer has left: it goes to the drafts, and they learn so. */
    async settle(draft: Draft, end: 'refused' | 'unknown') {
      const isElsewhere = place !== placeOfLetter(store.getState());
      if (isElsewhere) hold(true, draft);
      const isKept = !isElsewhere && (await save(draft, end === 'unknown'));
      if (isKept) return tellKept(store, end === 'refused' ? 'keptAsDraft' : 'perhapsSent');
      // The folders of its plan try again.
      leaveCopy(lastTry.current.transactionId);
      // Its writer has signed out meanwhile: it is nobody else's business.
      if (isKept === undefined) return;
      showAlert({ message: isElsewhere ? texts.waitsInItsPlan : texts.sentNorKept });
    },
    keep,
    title: texts.saveDraft,
  };
}
