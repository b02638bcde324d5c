/*
 * Lays out what new messages and replies have in common: the text, the attached files, the link
 * for adding files, the send bar and the result dialog. The form passes in its own fields as
 * children, its useMail result as the source of text and state, and the function that checks and
 * sends. Files come from mail, and removals are written to the store through attach.
 */
import Paperclip from 'lucide-react-native/icons/paperclip';
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { FileList } from '@/components/files/FileList';
import { AppInput } from '@/components/form/AppInput';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../../screens';
import { SendBar } from '../../sending/SendBar';
import { MessageDialogModal } from '../MessageDialogModal';
import { sendMailEvent } from '../sendMailEvent';
import { attach, withoutAttachment } from './attachments';
import { EmailCheck } from './EmailCheck';
import { useFileRows } from './useFileRows';
import type { useMail } from './useMail';

interface MailPageProps {
  title: string;
  /**
   * Created by the calling form, so that the form's submit and this page work on the same text and
   * files.
   */
  mail: ReturnType<typeof useMail>;
  /** The member has tried to send the message, so errors are shown. */
  isChecked: boolean;
  /**
   * The form decides here whether anything is sent; this page doesn't check the text before
   * calling it.
   */
  onSend: () => unknown;
  /** The fields above the text, which say what the message is about. */
  children: ReactNode;
}

/** The page for writing a message or a reply. */
export function MailPage({ title, mail, isChecked, onSend, children }: MailPageProps) {
  const texts = useTexts('messageCenter');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.frog>();
  // While isResting is true, the fields and links are inert. The send bar is outside that block
  // and stays usable.
  const { message, write, files, state, isResting } = mail;
  // A removal here takes effect on the message at once, unlike on the attachments page, where it
  // waits for confirmation.
  const rows = useFileRows(files, removed => attach(dispatch, withoutAttachment(files, removed)));
  // The order counts: mayLeave must run before navigate, or the guard would still apply to this
  // change of page.
  const openAttachments = () => {
    sendMailEvent('Attach', ' navigate to attach file');
    // The message is kept, so members can open this page without a warning.
    mail.mayLeave();
    navigate('attachments');
  };
  return (
    <>
      <AppHeader text={title} hideMenu onBack={mail.goBack} />
      <Screen bottom={<SendBar state={state} onSend={onSend} onFindOut={mail.findOut} />}>
        <EmergencyLine />
        <Inert isInert={isResting} style={{ gap: 15 }}>
          {children}
          <AppInput
            label={texts.text}
            multiline
            value={message}
            onChangeText={write}
            error={isChecked && !message.trim() ? texts.textMissing : undefined}
          />
          {files.length ? <FileList title={texts.addedFiles} files={rows} /> : null}
          <RowCard>
            <LinkRow icon={Paperclip} title={texts.attachment} onPress={openAttachments} />
          </RowCard>
          <EmailCheck />
        </Inert>
      </Screen>
      <MessageDialogModal type={mail.dialog} singleButtonAction={mail.closeDialog} />
    </>
  );
}
