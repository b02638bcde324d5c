/*
 * Sends a letter and sees to it that what is written isn't lost when sending fails or the member
 * leaves. The save and the prompt to keep a draft come from useDraftKeeping, which the sending
 * hook shares. useSending runs the request and calls back with its end: success returns to the
 * folders and closes the edited draft, a refusal tries to save a draft, and an end reached after
 * leaving is told by an alert.
 */
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { Draft, MessageOutcome } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import type { Creator } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { closedDraft } from '../../drafts';
import { isDone } from '../../letters';
import { messages } from '../../state';
import { hasUnfinishedMessage } from '../../unfinishedMessage';
import { useReport } from '../../useReport';
import { useToFolders } from '../../useToFolders';

const { actionSaveDraftRequest, actionUpdateDraftRequest } = messages.actions;

/** Saves what is written among the drafts, and says so. For `useUnsent` and `useSending`. */
export function useDraftKeeping(toDraft: () => Draft) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const report = useReport();
  const save = async () => {
    const draft = toDraft();
    // A draft that already has an id is updated, so saving again doesn't add a second one.
    const request = draft.draftid ? actionUpdateDraftRequest(draft) : actionSaveDraftRequest(draft);
    const outcome = await ask(store, request);
    // A request can succeed and still bring an answer that isDone turns down, so both have to
    // hold.
    return outcome.ended === 'succeeded' && isDone(outcome.answer);
  };
  const keep = async () => {
    const { draftid, editdraftmode, plantype, topic, attachmentsdata } = toDraft();
    if (editdraftmode === 'compose') report('SAVE_AS_DRAFT', 'COMPOSE');
    // The event counts only the first save of a new message. Later saves have a draftid, and
    // replies have another mode.
    if (editdraftmode === 'compose' && !draftid)
      sendEvent('msg_save', {
        msg_plan: plantype,
        msg_topic: topic,
        msg_attachments: attachmentsdata?.length,
      });
    // save calls toDraft again, so it takes what is written at that moment. Its result is both
    // told and returned to the caller.
    const isKept = await save();
    showAlert({ message: isKept ? texts.draftSaved : texts.draftNotSaved });
    return isKept;
  };
  return { save, keeping: { title: texts.saveDraft, keep } };
}

interface Letter<Payload> {
  creator: Creator<Payload, MessageOutcome>;
  /** What is written now. */
  toDraft: () => Draft;
  /** The draft that it was until now. */
  edited?: ConversationRecord;
}

/** Sends a letter once. One that is refused is kept among the drafts; where that fails too, it stays on the page. */
export function useLetter<Payload>({ creator, toDraft, edited }: Letter<Payload>) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const toFolders = useToFolders();
  const isWritten = useSelector(hasUnfinishedMessage);
  const { save, keeping } = useDraftKeeping(toDraft);
  const tell = (message: string) => showAlert({ message });

  const tellSent = () => {
    // It is sent, whatever becomes of its draft.
    if (edited?.draftid) void ask(store, actionUpdateDraftRequest(closedDraft(edited)));
    tell(texts.messageSent);
  };
  const sending = useSending(creator, {
    isWritten,
    accepts: isDone,
    words: { sent: texts.messageSent, refused: texts.notSent, unknown: texts.sendingUnknown },
    keeping,
    succeeded: () => {
      toFolders();
      tellSent();
    },
    // With an unknown end the letter may have gone out, so nothing is saved and the page stays. It
    // also stays if saving fails. Only a saved draft lets the member leave: mayLeave comes before
    // toFolders. The constant sending is read after the await, when it has its value.
    failed: async (_failure, end) => {
      if (end === 'unknown' || !(await save())) return;
      sending.mayLeave();
      toFolders();
      tell(texts.keptAsDraft);
    },
    // The page is gone here, so the alert has to tell the whole outcome. Any end but 'sent' is
    // saved as a draft: after a refusal the alert says it was kept, after another end that it was
    // perhaps sent, and if saving fails that it was neither confirmed nor kept.
    left: async end => {
      if (end === 'sent') return tellSent();
      const isKept = await save();
      tell(isKept ? (end === 'refused' ? texts.keptAsDraft : texts.perhapsSent) : texts.sentNorKept);
    },
  });
  return sending;
}
