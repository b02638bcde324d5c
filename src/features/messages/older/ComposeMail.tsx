/*
 * Collects what a member writes as a new message or as an answer, checks it and sends it. Both
 * forms give useMail their request action, their success dialog and a way to turn the text into a
 * draft, and then render inside MailPage, which shows the shared parts. On submit, a form reads
 * the text and files back from useMail, builds the request with a function from mails and passes
 * it to mail.send.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { MessageThread } from '@/services/member/mail';
import { useTopicName } from '../letters/useTopicName';
import { messages } from '../state';
import { MailPage } from './compose/MailPage';
import { newMail, newMailDraft, replyMail, replyMailDraft } from './compose/mails';
import { useMail } from './compose/useMail';
import { type KnownTopic, useMailTopics } from './compose/useMailTopics';
import { sendMailEvent } from './sendMailEvent';
import { lookAgain } from './threadActions';

const { actions } = messages;

/** What a new message is about, if that is known. */
interface KnownMatter extends KnownTopic {
  claimNumber?: string;
}

interface ComposeMailProps extends KnownMatter {
  /** The message being answered. */
  message?: MessageThread['message'];
}

/** The page for writing a new message or a reply. */
export default function ComposeMail({ message, ...matter }: ComposeMailProps) {
  // The claim number is the one part of the matter that a reply uses. Its subject and category
  // come from the message being answered.
  return message ? <ReplyMail replied={message} claimNumber={matter.claimNumber} /> : <NewMail {...matter} />;
}

function NewMail({ claimNumber, ...known }: KnownMatter) {
  const texts = useTexts('messageCenter');
  const { getState } = useStore<object>();
  const { entries, topic, topicId, choose } = useMailTopics(known);
  const [subject, writeSubject] = useKeptState('subject', '');
  // Becomes true at the first attempt to send and stays true, so from then on the errors follow
  // what the member types.
  const [isChecked, setChecked] = useState(false);
  // Shared by the request and the draft, so that both describe the same matter. A missing claim
  // number becomes null here.
  const about = { claimNumber: claimNumber ?? null, subject, topic, topicId };
  const mail = useMail({
    creator: actions.actionSendMessageRequest,
    dialog: 'messageSent',
    isBegun: subject !== '',
    // The matter is spread last, so its values win over fields of the same name in the written
    // part.
    toDraft: written => newMailDraft({ ...written, ...about }),
  });
  // Sends once topic, subject and text are all present. A subject of two spaces trims to an empty
  // text, so nothing is sent and the field shows its error.
  const submit = () => {
    sendMailEvent('Send Mail', ' Send mail request');
    setChecked(true);
    const { message, files } = mail;
    if (!topic || !subject.trim() || !message.trim()) return;
    // The case id is read from the store at the moment of sending, so the form needs no
    // subscription to it. Without an answer in the store it stays undefined.
    const { caseId } = messages.read(getState()).getCaseIdSuccess?.data ?? {};
    return mail.send(newMail({ caseId, message, files, ...about }));
  };
  return (
    <MailPage title={texts.newMessage} mail={mail} isChecked={isChecked} onSend={submit}>
      {isChecked && !topic && !subject && !mail.message ? (
        <ErrorMessage>{texts.allMissing}</ErrorMessage>
      ) : null}
      <DropDownButton
        title={texts.topic}
        placeholder={texts.selectTopic}
        entries={entries}
        selected={topic}
        onSelect={({ value }) => choose(value)}
        error={isChecked && !topic ? texts.SelectTopicErrorDisc : undefined}
      />
      <AppInput
        label={texts.subject}
        value={subject}
        onChangeText={writeSubject}
        error={isChecked && !subject.trim() ? texts.subjectMissing : undefined}
      />
    </MailPage>
  );
}

function ReplyMail({
  replied,
  claimNumber = null,
}: {
  replied: MessageThread['message'];
  claimNumber?: string | null;
}) {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const [isChecked, setChecked] = useState(false);
  const topicName = useTopicName();
  const mail = useMail({
    creator: actions.actionSendReplyMessageRequest,
    dialog: 'messageReplySent',
    // A sent reply belongs to an existing thread, so this form passes a step to run after sending;
    // the form for new messages passes none.
    onSent: () => lookAgain(store),
    toDraft: written => replyMailDraft(replied, written),
  });
  // The text is the only thing a reply can lack. If it is blank, this returns undefined and
  // MailPage shows the error.
  const submit = () => {
    setChecked(true);
    const { message, files } = mail;
    return message.trim() ? mail.send(replyMail(replied, { message, claimNumber, files })) : undefined;
  };
  return (
    <MailPage title={texts.reply} mail={mail} isChecked={isChecked} onSend={submit}>
      <AppText variant="heading">{replied.subject}</AppText>
      <AppText variant="note">{topicName(replied.category)}</AppText>
    </MailPage>
  );
}
