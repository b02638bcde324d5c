import CircleAlert from 'lucide-react-native/icons/circle-alert';
import MailCheck from 'lucide-react-native/icons/mail-check';
import Trash from 'lucide-react-native/icons/trash-2';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';

export type DialogType = 'messageSentError' | 'messageSent' | 'messageReplySent' | 'deleteMessage';

interface MessageDialogProps {
  /** Without a type, there is no dialog. */
  type?: DialogType;
  /** Called by the only button, and when the member dismisses the dialog. */
  singleButtonAction: () => void;
  /** The second button's action, for questions. */
  secondButtonAction?: () => void;
}

/** Shows the result of an action, or asks for confirmation. */
export function MessageDialogModal({ type, singleButtonAction, secondButtonAction }: MessageDialogProps) {
  const texts = useTexts('messageCenter');
  if (!type) return null;
  const { somethingWrong, somethingWrongMessage, sentTitle, replySentTitle, sentMessage } = texts;
  const dialogs = {
    messageSentError: { picture: CircleAlert, title: somethingWrong, message: somethingWrongMessage },
    messageSent: { picture: MailCheck, title: sentTitle, message: sentMessage },
    messageReplySent: { picture: MailCheck, title: replySentTitle, message: sentMessage },
    deleteMessage: { picture: Trash, title: texts.deleteMsg, message: texts.deleteMsgDesc },
  } as const;
  return (
    <AppModal
      isVisible
      {...dialogs[type]}
      onDismiss={singleButtonAction}
      buttons={
        secondButtonAction
          ? [
              { title: texts.no, kind: 'outlined', onPress: singleButtonAction },
              { title: texts.deleteIt, onPress: secondButtonAction },
            ]
          : [{ title: texts.ok, onPress: singleButtonAction }]
      }
    />
  );
}
