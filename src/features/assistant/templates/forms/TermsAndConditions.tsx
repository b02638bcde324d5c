/*
 * Shows the terms in a modal and sends the member's answer to the conversation. Submitting needs
 * the ticked box, while cancelling sends an answer straight away. Dismissing the modal sends
 * nothing, and the button in the conversation opens it again as long as there is no newer message.
 */
import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import { CheckBox } from '@/components/form/CheckBox';
import { HtmlViewer } from '@/components/text/HtmlViewer';
import { useTexts } from '@/member/texts';
import { ChatText } from '../../ChatText';
import { useChat } from '../../conversation/useChat';
import type { TemplateProps } from '../Template';
import { type Choice, InvokeDialogButtons } from './InvokeDialogButtons';

/**
 * Terms that the member must accept before the assistant continues. They cover the conversation until the member has
 * answered.
 */
export default function TermsAndConditions({ message, hasNext }: TemplateProps<'termsAndConditions'>) {
  const texts = useTexts('chatBot');
  const chat = useChat();
  // Only the first render uses this value: the newest message opens its terms at once, and an
  // older one doesn't. If a newer message arrives later, `isVisible` hides the modal.
  const [isOpen, setOpen] = useState(!hasNext);
  const [isAccepted, setAccepted] = useState(false);
  const [isReminded, setReminded] = useState(false);
  const [pressed, setPressed] = useState<Choice>();

  const termsOnPressSubmit = () => {
    setPressed('submit');
    // Without the tick, the press only brings up the reminder at the box. The modal stays open and
    // nothing is sent.
    if (!isAccepted) return setReminded(true);
    setOpen(false);
    // The accepted sentence is sent together with the terms, taken from the same texts that the
    // modal shows.
    const { title_termsAndConditions_accept: acceptance, body_termsAndConditions_text: terms } = texts;
    void chat.addActionToConversation(acceptance, terms);
  };
  // Also takes the tick away, so that terms reopened before the next message have to be accepted
  // anew.
  const termsOnPressCancel = () => {
    setOpen(false);
    setAccepted(false);
    setReminded(false);
    void chat.addActionToConversation(texts.cancel);
  };
  return (
    <>
      <AppButton kind="outlined" title={texts.readTerms} disabled={hasNext} onPress={() => setOpen(true)} />
      <AppModal
        isVisible={isOpen && !hasNext}
        title={texts.label_termsAndConditions}
        closable
        onDismiss={() => setOpen(false)}
      >
        {/* The conversation, which this covers, says what the terms are for, so that is repeated here. */}
        <ChatText>{message.customText}</ChatText>
        <HtmlViewer value={texts.body_termsAndConditions_text} />
        <CheckBox
          isChecked={isAccepted}
          onChange={accepted => {
            setAccepted(accepted);
            // A change of the box removes the reminder until the next submit without a tick.
            setReminded(false);
          }}
          error={isReminded ? texts.acceptTermsFirst : undefined}
        >
          {texts.title_termsAndConditions_accept}
        </CheckBox>
        <InvokeDialogButtons
          submitTitle={texts.submit}
          cancelTitle={texts.cancel}
          onPressSubmit={termsOnPressSubmit}
          onPressCancel={termsOnPressCancel}
          selected={pressed}
        />
      </AppModal>
    </>
  );
}
