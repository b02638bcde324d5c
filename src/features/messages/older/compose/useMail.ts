import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { Creator } from '@/slices/actions';
import { messages } from '../../state';
import type { DialogType } from '../MessageDialogModal';
import { sendMailEvent } from '../sendMailEvent';
import { attach } from './attachments';
import { forgetLeftMessage } from './leftTopic';

const { actions } = messages;
const BEGUN = 'begun';

interface Sent<Payload> {
  creator: Creator<Payload>;
  /** What tells that it is sent. */
  dialog: DialogType;
  /** Something beside the text is written or chosen. */
  isBegun?: boolean;
}

/** A message of the older message centre: its text, its files, and how sending it ended. */
export function useMail<Payload>({ creator, dialog: sent, isBegun = false }: Sent<Payload>) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { kept, pop } = useModule();
  const files = useSelector((root: object) => messages.read(root).attachmentsList);
  const [message, write] = useKeptState('message', '');
  const [dialog, showDialog] = useState<DialogType>();

  const begin = useEffectEvent(() => {
    if (kept.has(BEGUN)) return;
    kept.set(BEGUN, true);
    // Nothing of an earlier message goes with this one.
    store.dispatch(actions.clearSendMessage());
    attach(store.dispatch, []);
    store.dispatch(actions.actionSaveTopicName(''));
    store.dispatch(actions.actionSaveTopicCode(''));
  });
  useEffect(() => begin(), []);

  const sending = useSending(creator, {
    isWritten: isBegun || message !== '' || files.length > 0,
    words: { sent: texts.messageSent, refused: texts.notSent, unknown: texts.sendingUnknown },
    succeeded: () => showDialog(sent),
    failed: (_failure, end) => {
      if (end === 'refused') showDialog('messageSentError');
    },
  });
  return {
    ...sending,
    message,
    write,
    files,
    dialog,
    closeDialog() {
      showDialog(undefined);
      store.dispatch(actions.clearSendMessage());
      // The thread below has grown.
      if (dialog === sent) pop({ answeredAt: Date.now() });
    },
    goBack() {
      sendMailEvent('Discard Mail', 'discard current mail');
      void forgetLeftMessage();
      pop();
    },
  };
}
