import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { SendingBar } from '@/components/form/SendingBar';
import { useIsHere } from '@/components/form/useIsHere';
import { useSending } from '@/components/form/useSending';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import type { Confirmation } from '@/services/response';
import type { Brings, Creator, PayloadAction } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { forPerson, PersonNumber } from './person';
import { useAnswerEvents } from './useAnswerEvents';

interface EditorProps<Payload extends object, Newest> {
  creator: Creator<Payload, Confirmation>;
  children: ReactNode;
  isChanged: boolean;
  /** Returns the request, or undefined if an answer is missing. */
  request: () => Payload | undefined;
  /**
   * For answers that are sent together with others. Loads the latest version of these, because another device may have
   * changed them, and adds them to the request.
   */
  others?: {
    look: PayloadAction & Brings<Newest, unknown>;
    into: (payload: Payload, newest: Newest) => Payload;
  };
  /** Called with whether anything was saved. */
  onClose: (isSaved: boolean) => void;
}

/** The form for changing the answers to one question. They only count once the plan has saved them. */
export function Editor<Payload extends object, Newest = unknown>(props: EditorProps<Payload, Newest>) {
  const { creator, children, isChanged, request, others, onClose } = props;
  const store = useStore<object>();
  const isHere = useIsHere();
  const [isReading, setReading] = useState(false);
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const personNumber = useContext(PersonNumber);
  const { countCancel } = useAnswerEvents();
  const words = { sent: texts.answerSaved, refused: texts.answerRefused, unknown: texts.answerUnknown };
  const { state, send, findOut, isResting } = useSending<Payload, Confirmation>(creator, {
    isWritten: isChanged,
    words,
    succeeded: () => onClose(true),
  });
  const save = async () => {
    let payload = request();
    if (payload === undefined) return;
    if (others) {
      setReading(true);
      const newest = await ask(store, others.look);
      if (!isHere.current) return;
      setReading(false);
      if (newest.ended === 'succeeded' && newest.answer) payload = others.into(payload, newest.answer);
    }
    void send(forPerson(payload, personNumber));
  };
  const close = () => {
    countCancel();
    onClose(false);
  };
  return (
    <View style={styles.editor}>
      <Inert isInert={isResting || isReading}>{children}</Inert>
      <SendingBar
        title={texts.saveAnswer}
        state={isReading ? 'sending' : state}
        words={words}
        onPress={save}
        onFindOut={findOut}
      />
      <AppButton kind="outlined" title={cancel} disabled={isResting || isReading} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: 10, paddingBottom: 15 } });
