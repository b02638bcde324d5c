import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import { useChat } from '../../conversation/useChat';
import { getNewestKey } from '../../selectors';
import { chatBot } from '../../state';
import { type Choice, InvokeDialogButtons } from './InvokeDialogButtons';

interface DialogFormProps extends PropsWithChildren {
  hasNext: boolean;
  /** Resolves to whether the answer was valid and has been sent. */
  onSubmit: () => boolean | Promise<boolean>;
  onCancel?: () => void;
  /** The message sent when the member cancels, if it isn't the button's text. */
  cancelMessage?: string;
  /** The member can ignore the form and write something else. */
  isOptional?: boolean;
}

/** Blocks the text field while a form is open, so that nobody types a card number into the conversation. */
function useOpenForm(isOpen: boolean) {
  const { dispatch, getState } = useStore<object>();
  useEffect(() => {
    if (isOpen) dispatch(chatBot.actions.changeOpenForm(getNewestKey(getState())));
  }, [isOpen, dispatch, getState]);
}

/** A form in the conversation. It can be filled in until there is a newer message. */
export function DialogForm(props: DialogFormProps) {
  const { hasNext, onSubmit, onCancel, isOptional = false, children } = props;

  const { submit, cancel } = useTexts('chatBot');
  const { cancelMessage = cancel } = props;
  const chat = useChat();
  const [pressed, setPressed] = useState<Choice>();
  useOpenForm(!hasNext && !isOptional);

  const send = async () => {
    if (await onSubmit()) setPressed('submit');
  };
  const giveUp = () => {
    setPressed('cancel');
    onCancel?.();
    void chat.addActionToConversation(cancelMessage, undefined, cancel);
  };
  return (
    <Card>
      <Inert isInert={hasNext} style={hasNext && styles.past}>
        <View style={styles.fields}>{children}</View>
      </Inert>
      <InvokeDialogButtons
        submitTitle={submit}
        cancelTitle={cancel}
        onPressSubmit={send}
        onPressCancel={giveUp}
        selected={pressed}
        hasNext={hasNext}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 15, paddingBottom: 15 },
  past: { opacity: 0.6 },
});
