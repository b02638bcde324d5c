import { useRef } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { Draft } from '@/services/member/compose';
import { getOnlyTransactionId } from '@/services/transaction';
import { useReport } from '../useReport';
import { saveDraft } from './draftActions';

/** Saves what is written among the drafts, and says so. For `useUnsent` and `useSending`. */
export function useDraftKeeping(toDraft: () => Draft) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const report = useReport();
  const lastTry = useRef({ text: '', transactionId: '' });

  const save = (draft = toDraft()) => {
    const text = JSON.stringify(draft);
    // The answer to the last try may have been lost: the same draft is not there twice.
    if (lastTry.current.text !== text) lastTry.current = { text, transactionId: getOnlyTransactionId() };
    return saveDraft(store, draft, lastTry.current.transactionId);
  };
  const keep = async (words = texts.draftSaved) => {
    const { draftid, editdraftmode, plantype, topic, attachmentsdata } = toDraft();
    if (editdraftmode === 'compose') report('SAVE_AS_DRAFT', 'COMPOSE');
    if (editdraftmode === 'compose' && !draftid)
      sendEvent('msg_save', {
        msg_plan: plantype,
        msg_topic: topic,
        msg_attachments: attachmentsdata?.length,
      });
    const isKept = await save();
    if (isKept !== undefined) showAlert({ message: isKept ? words : texts.draftNotSaved });
    return Boolean(isKept);
  };
  return { save, keep, title: texts.saveDraft };
}
