import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useSending } from '@/components/form/useSending';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import type { Reply } from '@/services/response';
import type { Creator } from '@/slices/actions';
import { forPerson, PersonNumber } from './person';
import { useAnswerEvents } from './useAnswerEvents';

interface EditorProps<Payload extends object> {
  creator: Creator<Payload, Reply>;
  children: ReactNode;
  isChanged: boolean;
  /** What to send; nothing where an answer is still missing. */
  request: () => Payload | undefined;
  /** With whether something was saved. */
  onClose: (isSaved: boolean) => void;
}

/** The answers to one question, open to change. Nothing counts before the plan has taken it. */
export function Editor<Payload extends object>(props: EditorProps<Payload>) {
  const { creator, children, isChanged, request, onClose } = props;
  const texts = useTexts('myAccount');
  const { cancel, tryAgain } = useTexts('general');
  const personNumber = useContext(PersonNumber);
  const { countCancel } = useAnswerEvents();
  const { state, send, findOut, isResting } = useSending<Payload, Reply>(creator, {
    isWritten: isChanged,
    words: { sent: texts.answerSaved, refused: texts.answerRefused, unknown: texts.answerUnknown },
    succeeded: () => onClose(true),
  });
  const save = () => {
    const payload = request();
    if (payload !== undefined) void send(forPerson(payload, personNumber));
  };
  const close = () => {
    countCancel();
    onClose(false);
  };
  return (
    <View style={styles.editor}>
      <Inert isInert={isResting}>{children}</Inert>
      {state === 'refused' ? <MessageBanner level="error">{texts.answerRefused}</MessageBanner> : null}
      {state === 'unknown' ? <MessageBanner level="warning">{texts.answerUnknown}</MessageBanner> : null}
      {state === 'unknown' ? (
        <AppButton title={tryAgain} onPress={findOut} />
      ) : (
        <AppButton title={texts.saveAnswer} busy={state === 'sending'} onPress={save} />
      )}
      <AppButton kind="outlined" title={cancel} disabled={isResting} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: 10, paddingBottom: 15 } });
