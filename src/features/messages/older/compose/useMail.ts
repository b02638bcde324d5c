import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { Draft } from '@/services/member/compose';
import type { Creator } from '@/slices/actions';
import type { OlderAttachment } from '../../calls/older';
import { useCopy } from '../../drafts/useCopy';
import { useDraftKeeping } from '../../drafts/useDraftKeeping';
import { messages } from '../../state';
import type { DialogType } from '../MessageDialogModal';
import { sendMailEvent } from '../sendMailEvent';
import { attach } from './attachments';
import { forgetLeftMessage } from './leftTopic';

const { actions } = messages;
const BEGUN = 'begun';

interface Sent<Payload> {
  creator: Creator<Payload>;
  /** The dialog that confirms sending. */
  dialog: DialogType;
  /** The member has entered something besides the text. */
  isBegun?: boolean;
  /** Called after sending, wherever the member is by then. */
  onSent?: () => void;
  /** Converts the current text to a draft, in case the session ends before it is sent. */
  toDraft: (written: { message: string; files: readonly OlderAttachment[] }) => Draft;
}

/** A message in the older message centre, with its text, its files, and the result of sending it. */
export function useMail<Payload>({ creator, dialog: sent, isBegun = false, onSent, toDraft }: Sent<Payload>) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { kept, pop } = useModule();
  const files = useSelector((root: object) => messages.read(root).attachmentsList);
  const [message, write] = useKeptState('message', '');
  const [dialog, showDialog] = useState<DialogType>();

  const isWritten = isBegun || message !== '' || files.length > 0;

  const begin = useEffectEvent(() => {
    if (kept.has(BEGUN)) return;
    kept.set(BEGUN, true);
    // Makes sure that nothing from an earlier message is sent with this one.
    store.dispatch(actions.clearSendMessage());
    attach(store.dispatch, []);
    store.dispatch(actions.actionSaveTopicName(''));
    store.dispatch(actions.actionSaveTopicCode(''));
  });
  useEffect(() => begin(), []);

  const drafts = useDraftKeeping(() => toDraft({ message, files }));
  const leftDraft = useRef<Draft>(undefined);
  const sending = useSending(creator, {
    isWritten,
    words: { sent: texts.messageSent, refused: texts.notSent, unknown: texts.sendingUnknown },
    succeeded: () => {
      drafts.forget();
      onSent?.();
      showDialog(sent);
    },
    failed: end => {
      if (end === 'unknown') return;
      drafts.hold(false);
      showDialog('messageSentError');
    },
    onLeave: () => {
      if (sending.state !== 'sending') drafts.forget();
    },
    left: async end => {
      if (end !== 'sent') return leftDraft.current && drafts.settle(leftDraft.current, end);
      drafts.forget();
      onSent?.();
      showAlert({ message: texts.messageSent });
    },
  });
  useCopy(drafts, {
    draft: toDraft({ message, files }),
    isWritten,
    isSent: sending.isResting || sending.state === 'sent',
  });
  return {
    ...sending,
    send(payload: Payload) {
      leftDraft.current = drafts.hold(true);
      return sending.send(payload);
    },
    message,
    write,
    files,
    dialog,
    closeDialog() {
      showDialog(undefined);
      store.dispatch(actions.clearSendMessage());
      if (dialog === sent) pop();
    },
    goBack() {
      sendMailEvent('Discard Mail', 'discard current mail');
      void forgetLeftMessage();
      pop();
    },
  };
}
